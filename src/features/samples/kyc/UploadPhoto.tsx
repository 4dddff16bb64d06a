/*
 * Tells the customer how to take a usable photo, with an example picture, and puts the choices for
 * providing one in the footer. Take photo leads straight to `upload_signature`.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import { UploadPhotoIcon } from '#/icons';
import { Heading } from '../Heading';
import { InstructionPanel } from '../InstructionPanel';
import { KycScreen, NextButton } from './KycScreen';

/**
 * The numbers are part of the text, so adding or moving a line means renumbering by hand. These
 * are finished sentences, not translation keys, and look the same in every language.
 */
const INSTRUCTIONS = [
  '1. Make sure you have a picture with good lighting and good quality',
  '2. Don’t use sunglasses and photo filters',
  '3. Avoid side facing, group photo, tilted camera',
];

export function UploadPhoto() {
  const { t } = useTranslation();
  return (
    <KycScreen
      footer={
        <>
          <Button size="large" type="outlined" label={t('common.upload_photo_gallery')} />
          <Text variant="text14" color="greyText" textAlign="center">
            {t('common.or')}
          </Text>
          <NextButton label={t('common.take_photo')} screen="upload_signature" />
        </>
      }
    >
      <Heading title={t('kyc.upload_photo')} text={t('kyc.upload_desc')} />
      <InstructionPanel title="Instructions for taking photo" lines={INSTRUCTIONS}>
        <UploadPhotoIcon />
      </InstructionPanel>
    </KycScreen>
  );
}
