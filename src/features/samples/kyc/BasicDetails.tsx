/*
 * Asks for a name, an email address and the name of the father or spouse. The typed text stays
 * inside the fields, so Continue opens `more_details` without checking or passing on anything.
 */
import { useTranslation } from 'react-i18next';
import { Heading } from '../Heading';
import { KycScreen, NextButton } from './KycScreen';
import { OwnTextField } from './OwnTextField';

export function BasicDetails() {
  const { t } = useTranslation();
  return (
    <KycScreen footer={<NextButton label={t('common.continue')} screen="more_details" />}>
      <Heading title={t('kyc.basic_details')} text={t('kyc.kindly_provide_your_basic')} />
      <OwnTextField label="Name" />
      <OwnTextField label="Email" />
      <OwnTextField label="Father/Spouse Name" />
    </KycScreen>
  );
}
