import { useTranslation } from 'react-i18next';
import DropDown from '#/components/global/fields/DropDown';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { withoutSpaces } from '#/components/global/text/strings';
import { useOptionLists } from '#/core/masterData/OptionContext';
import { useStore } from '#/core/store';
import { guardianPanProblem, panOf } from '../identity';
import { Address } from './Address';
import { type NomineeFormState, revalidateField } from './revalidateField';
import { useFormValidations } from './useFormValidations';

const ids = testIds.nomineeKeys;

interface GuardianFieldsProps {
  form: NomineeFormState;
  /**
   * Whether the nominee's own PAN is asked for: the guardian's must differ from it. Otherwise the guardian's address is
   * asked for.
   */
  isIdentityRequired: boolean;
}

/** The guardian of a nominee who is a minor. */
export function GuardianFields({ form, isIdentityRequired }: GuardianFieldsProps) {
  const { t } = useTranslation();
  const { control, getValues, setValue } = form;
  const { minorRelation } = useOptionLists();
  const rules = useFormValidations();
  const investorPan = useStore(state => state.user?.investorDetails?.identificationNumber);
  const checkPan = (pan: string) => {
    if (!isIdentityRequired && !pan) return true;
    const problem = isIdentityRequired
      ? guardianPanProblem(pan, investorPan, panOf(getValues('identity')))
      : guardianPanProblem(pan);
    return problem ? t(problem) : true;
  };
  return (
    <>
      <Text accessibilityRole="header" variant="text18SB" color="primaryText">
        {t('common.guardian_details')}
      </Text>
      <TextInputField
        control={control}
        rules={rules.guardianName}
        name="guardianName"
        label={t('common.guardian_name')}
        testId={ids.guard_name}
        errorMsgKey={ids.required_guardian_name_field}
      />
      <DropDown
        control={control}
        rules={rules.required}
        name="guardianRelation"
        label={t('common.guardian_nominee')}
        data={minorRelation}
        labelKey="name"
        valueKey="id"
        testIdKey={ids.drop_down_label_Guardian_Relation_with_Nominee}
        errorMsgKey={ids.required_guardian_relation_field}
      />
      <TextInputField
        control={control}
        rules={{ validate: () => checkPan(getValues('guardianPan')) }}
        name="guardianPan"
        label={t('common.guardian_pan')}
        autoCapitalize="characters"
        read={withoutSpaces}
        maxLength={10}
        onChangeCallback={pan => {
          setValue('guardianPan', pan, { shouldValidate: true });
          revalidateField(form, 'identity');
        }}
        testId="guard_pan"
        errorMsgKey={ids.required_guardian_pan_field}
      />
      {!isIdentityRequired && (
        <Address
          control={control}
          setValue={setValue}
          identifier="guardian"
          label={t('common.guardian_address')}
        />
      )}
    </>
  );
}
