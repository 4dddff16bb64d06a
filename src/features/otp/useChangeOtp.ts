import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { addressesOf } from './addresses';
import { generateOTPFor2FA, type SentOtp, verifyOTPFor2FA } from './api';
import { useOtpStep } from './useOtpStep';

const service = { send: generateOTPFor2FA, verify: verifyOTPFor2FA };

/**
 * Confirms a change with a code: any but orders and broken deposits, which have codes of their own. `confirm` returns
 * the reference that the change needs, or undefined. The screen has to show `<OTPVeificationModal {...otp} />`.
 */
export function useChangeOtp() {
  const { t } = useTranslation();
  const { sendAndAsk, ...step } = useOtpStep<string | undefined, string>(service);
  /** The references are reused until a code was correct. */
  const sent = useRef<SentOtp>(undefined);

  const send = async () => {
    const latest = await generateOTPFor2FA(sent.current?.mobile.otpRefNo);
    if (!sent.current) sent.current = latest;
    const { mobile, email } = sent.current;
    return addressesOf(
      t,
      { reference: mobile.otpRefNo, to: mobile.mobileNumber },
      { reference: email?.otpRefNo, to: email?.emailId },
    );
  };
  const confirm = async () => {
    const reference = await sendAndAsk(send);
    if (reference !== undefined) sent.current = undefined;
    return reference || undefined;
  };
  return { ...step, confirm };
}
