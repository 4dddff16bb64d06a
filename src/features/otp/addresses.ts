import type { TFunction } from 'i18next';
import { emailMaskFormat, phoneNoMask } from '#/components/global/text/masks';
import type { OtpAddresses } from './useOtpStep';

interface Way {
  reference?: string;
  to?: string;
}

/** Where a code can go, in the customer's words. A way without a reference isn't open. */
export const addressesOf = (t: TFunction, mobile: Way, email: Way): OtpAddresses => ({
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
