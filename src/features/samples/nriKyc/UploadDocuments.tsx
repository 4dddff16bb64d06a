/*
 * Shows the picture of an uploaded front page with a heading above it and Save in the footer. It
 * has the same header and spacing as `AddressProof`, which opens it. The picture is a fixed icon,
 * so the screen needs no props or route parameters.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { spacing } from '#/components/global/theme/spacing';
import { RiskProfileIcon } from '#/icons';
import { AuthHeader } from '../AuthHeader';
import { Heading } from '../Heading';
import { UploadedDocument } from '../UploadedDocument';

export function UploadDocuments() {
  const { t } = useTranslation();
  return (
    <ScreenFrame
      header={<AuthHeader showProgress showFAQ />}
      contentStyle={{ gap: spacing.spacing24 }}
      footer={<Button size="large" label={t('common.save')} />}
    >
      <Heading title={t('nri_kyc.upload_front_page')} text={t('nri_kyc.address_page')} />
      <UploadedDocument>
        <RiskProfileIcon />
      </UploadedDocument>
    </ScreenFrame>
  );
}
