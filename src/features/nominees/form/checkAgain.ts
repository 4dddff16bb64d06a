import type { UseFormReturn } from 'react-hook-form';
import type { NomineeFormValues } from '../codec';

export type NomineeFormState = UseFormReturn<NomineeFormValues>;

/** What was wrong with a field may have been mended in another one, or by the app. */
export function checkAgain({ getFieldState, trigger }: NomineeFormState, field: keyof NomineeFormValues) {
  if (getFieldState(field).invalid) trigger(field);
}
