/*
 * Tells the customer how to photograph a signature and offers two ways to provide one. Both
 * buttons open `sign_documents`; they differ in label and look, and the choice isn't passed on.
 */
import { useTranslation } from 'react-i18next';
import { SignatureInstructionIcon } from '#/icons';
import { Heading } from '../Heading';
import { InstructionPanel } from '../InstructionPanel';
import { KycScreen, NextButton } from './KycScreen';

/**
 * As in `UploadPhoto`, the lines carry their own numbers and are shown without translation, so
 * their order here has to match the numbering.
 */
const INSTRUCTIONS = [
  '1. Sign on plain white paper with a black or blue pen',
  '2. Make sure the whole signature is in the picture, sharp and well lit',
  '3. Avoid shadows, folds and any other writing',
];

export function UploadSignature() {
  const { t } = useTranslation();
  return (
    <KycScreen
      footer={
        <>
          <NextButton label={t('kyc.upload_signature_photo')} screen="sign_documents" />
          <NextButton type="outlined" label={t('kyc.draw_signature')} screen="sign_documents" />
        </>
      }
    >
      <Heading title={t('kyc.upload_signature')} text={t('kyc.signature_desc')} />
      <InstructionPanel title="Instructions for Signature upload" lines={INSTRUCTIONS}>
        <SignatureInstructionIcon />
      </InstructionPanel>
    </KycScreen>
  );
}
