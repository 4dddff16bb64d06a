import { useState } from 'react';
import { Controller } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { InvestorNominee } from '#/bank/nominees/types';
import { useStore } from '#/core/store';
import type { NomineeFormValues } from '../codec';
import { identityProblem, panOnRecord } from '../identity';
import { ResidencyInfoSheet } from './ResidencyInfoSheet';
import { ResidentCard } from './ResidentCard';
import { type NomineeFormState, revalidateField } from './revalidateField';

interface IdentityFieldsProps {
  form: NomineeFormState;
  items?: Partial<InvestorNominee>;
  isMinor: boolean;
  /** The customer's other nominees. */
  others: InvestorNominee[];
}

export function IdentityFields({ form, items, isMinor, others }: IdentityFieldsProps) {
  const { t } = useTranslation();
  const { control, getValues, setValue, clearErrors } = form;
  const investor = useStore(state => state.user?.investorDetails?.identificationNumber);
  const [isInfoShown, setIsInfoShown] = useState(false);
  const validate = (identity: NomineeFormValues['identity']) => {
    const guardian = isMinor ? getValues('guardianPan') : undefined;
    const problem = identityProblem(identity, { investor, guardian, nominees: others.map(panOnRecord) });
    return problem ? t(problem) : true;
  };
  return (
    <>
      <Controller
        control={control}
        rules={{ validate }}
        name="identity"
        render={({ field, fieldState }) => (
          <ResidentCard
            value={field.value}
            onChange={(identity, isTyped) => {
              setValue('identity', identity, { shouldValidate: isTyped });
              if (!isTyped) clearErrors('identity');
              revalidateField(form, 'guardianPan');
            }}
            onBlur={field.onBlur}
            items={items}
            errMsg={fieldState.error?.message}
            onPressInfoIcon={() => setIsInfoShown(true)}
          />
        )}
      />
      <ResidencyInfoSheet isVisible={isInfoShown} onClose={() => setIsInfoShown(false)} />
    </>
  );
}
