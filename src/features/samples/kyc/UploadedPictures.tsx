/*
 * Holds the two screens that show a picture after it has been provided, first the photo and then
 * the signature. Both pictures are fixed icons, so nothing from the earlier screens is needed
 * here.
 */
import { useTranslation } from 'react-i18next';
import { RiskProfileIcon, SignatureIcon } from '#/icons';
import { Heading } from '../Heading';
import { UploadedDocument } from '../UploadedDocument';
import { KycScreen, NextButton } from './KycScreen';

/**
 * Continues to `upload_signature`, whose buttons in turn open the screen below.
 */
export function UploadPhotoDocuments() {
  const { t } = useTranslation();
  return (
    <KycScreen footer={<NextButton label={t('auth.save_continue')} screen="upload_signature" />}>
      <Heading title={t('kyc.your_photo')} />
      <UploadedDocument>
        <RiskProfileIcon />
      </UploadedDocument>
    </KycScreen>
  );
}

/**
 * The last of the screens with pictures: from here the journey goes on to `digilocker`.
 */
export function UploadSignatureDocuments() {
  const { t } = useTranslation();
  return (
    <KycScreen footer={<NextButton label={t('auth.save_continue')} screen="digilocker" />}>
      <Heading title={t('kyc.your_sign')} text={t('kyc.your_sign_desc')} />
      <UploadedDocument>
        <SignatureIcon />
      </UploadedDocument>
    </KycScreen>
  );
}
