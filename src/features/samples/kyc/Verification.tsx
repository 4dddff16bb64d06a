/*
 * Builds two verification screens from one layout. They differ in their picture, texts and target,
 * which they pass as props. The route runs from `digilocker` to `aadhar_esign` and then to
 * `date_of_birth`, and a press on Proceed is enough to move on.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Text } from '#/components/global/Text';
import type { TextKey } from '#/core/i18n/i18n';
import type { ScreenName } from '#/core/navigation/routes';
import { AadharEsignIcon, DigilockerIcon } from '#/icons';
import { Heading } from '../Heading';
import { KycScreen, NextButton } from './KycScreen';

/**
 * `Verification` is declared further down, which works because function declarations are hoisted.
 */
export const Digilocker = () => (
  <Verification
    picture={<DigilockerIcon />}
    title="kyc.verify_digilocker"
    text="kyc.digilocker_desc"
    note="kyc.digilocker_verify_user"
    assurance="kyc.digilocker_text"
    next="aadhar_esign"
  />
);

/**
 * Without an `assurance`, the footer holds the button alone.
 */
export const AadharEsign = () => (
  <Verification
    picture={<AadharEsignIcon />}
    title="kyc.aadhar_esign"
    text="kyc.aadhar_esign_desc"
    note="kyc.aadhar_verify_user"
    next="date_of_birth"
  />
);

/**
 * The texts are translation keys, not translated strings, because `Verification` calls `t` itself.
 * The type makes an unknown key fail to compile.
 */
interface VerificationProps {
  picture: ReactNode;
  title: TextKey;
  text: TextKey;
  note: TextKey;
  /** Shown above the button. */
  assurance?: TextKey;
  /**
   * The screen that Proceed opens. `Verification` knows nothing of the order, so the route is
   * changed where the two screens are defined.
   */
  next: ScreenName<'kyc'>;
}

/** A screen for a service that verifies the customer, with what it needs. */
function Verification({ picture, title, text, note, assurance, next }: VerificationProps) {
  const { t } = useTranslation();
  return (
    <KycScreen
      footer={
        <>
          {assurance && (
            <Text variant="text12" color="greyText" textAlign="center">
              {t(assurance)}
            </Text>
          )}
          <NextButton label={t('common.proceed')} screen={next} />
        </>
      }
    >
      {picture}
      <Heading title={t(title)} text={t(text)} />
      <Text variant="text12" color="greyText">
        {t(note)}
      </Text>
    </KycScreen>
  );
}
