/*
 * Asks for the date of birth with `CustomDatePicker`. It passes no `updateData`, so the date stays
 * inside the picker, and Continue opens `basic_details` whatever was entered.
 */
import { useTranslation } from 'react-i18next';
import { Heading } from '../Heading';
import { CustomDatePicker } from './CustomDatePicker';
import { KycScreen, NextButton } from './KycScreen';

export function DateOfBirth() {
  const { t } = useTranslation();
  return (
    <KycScreen footer={<NextButton label={t('common.continue')} screen="basic_details" />}>
      <Heading title={t('auth.date_of_birth')} text={t('auth.dob_placeholder')} />
      <CustomDatePicker />
    </KycScreen>
  );
}
