import type { TFunction } from 'i18next';
import { emailMaskFormat, phoneNoMask } from '#/components/global/text/masks';
import type { OtpAddresses } from './useOtpStep';

interface OtpRecipient {
  reference?: string;
  to?: string;
}

/** The addresses that a code can be sent to, with their texts. Those without a reference are left out. */
export const addressesOf = (t: TFunction, mobile: OtpRecipient, email: OtpRecipient): OtpAddresses => ({
  mobile: mobile.reference
    ? {
        reference: mobile.reference,
        sentTo: t('deposit_otp.deposite_otp_send_on_mobile', { to: phoneNoMask(mobile.to) }),
      }
    : undefined,
  email: email.reference
    ? {
        reference: email.reference,
        sentTo: t('deposit_otp.deposite_otp_send_on_email', { to: emailMaskFormat(email.to) }),
      }
    : undefined,
});
