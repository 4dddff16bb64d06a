import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { RefusedError } from '#/core/errors';
import { explanationOf } from '#/core/http/outcome';
import { addressesOf } from '#/features/otp/addresses';
import { STATUS_CODE } from '#/features/otp/limits';
import { type OtpChannel, useOtpStep } from '#/features/otp/useOtpStep';
import { generateDepositOtp, verifyDepositOtp } from './api';
import type { DepositLiquidationReview } from './review';

export interface DepositOtpAnswer {
  /** Undefined when the customer has closed the sheet. */
  reference?: string;
  /** The channel for the next code. */
  channel: OtpChannel;
}

/**
 * Asks for the code that confirms breaking a deposit. `confirm` returns the reference that this requires, or undefined.
 * The screen has to show `<DepositOTPValidationModal {...otp} />`.
 */
export function useDepositOtp(serviceProviderAccountId: string) {
  const { t } = useTranslation();
  const [isLimitReached, setIsLimitReached] = useState(false);
  const channel = useRef<OtpChannel>('mobile');

  const send = async (reference: string) => {
    try {
      await generateDepositOtp(reference, serviceProviderAccountId);
    } catch (error) {
      const { statusCode } = explanationOf(error);
      if (statusCode !== STATUS_CODE.LIMIT_EXCEEDED_ON_DEPOSITS_OTP_CREATION) throw error;
      setIsLimitReached(true);
      // Without a message there is no toast: the sheet itself shows the reason.
      throw new RefusedError();
    }
  };
  const step = useOtpStep<string, DepositOtpAnswer>({ send, verify: verifyDepositOtp });

  const confirm = async ({ mobile, email }: NonNullable<DepositLiquidationReview['txnRef']>) => {
    const addresses = addressesOf(
      t,
      { reference: mobile?.txnRefNo, to: mobile?.mobileNumber },
      { reference: email?.txnRefNo, to: email?.emailId },
    );
    const answer = await step.confirm(addresses, channel.current);
    if (answer) channel.current = answer.channel;
    return answer?.reference || undefined;
  };
  const closeLimit = () => {
    setIsLimitReached(false);
    step.open?.answer(undefined);
  };
  return { ...step, confirm, isLimitReached, closeLimit };
}
