import type { UseFormReturn } from 'react-hook-form';
import type { NomineeFormValues } from '../codec';

export type NomineeFormState = UseFormReturn<NomineeFormValues>;

/** Validates a field again after another one has changed. Its error may no longer apply. */
export function revalidateField(
  { getFieldState, trigger }: NomineeFormState,
  field: keyof NomineeFormValues,
) {
  if (getFieldState(field).invalid) trigger(field);
}
