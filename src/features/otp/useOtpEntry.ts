import { useEffect, useRef, useState } from 'react';
import type { CodeInput } from '#/components/global/fields/PinValidationCode';
import { usePageLoad } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { failureOf } from '#/core/http/failure';
import type { ApiErrorBody } from '#/core/http/outcome';
import { hideToasts, showErrorToast, showSuccessToast } from '#/core/toasts';
import { codeIn, onSms } from '#/platform/smsCode';
import { SYSTEM_CODE } from './limits';
import type { OtpChannel, OtpQuestion, OtpService } from './useOtpStep';

const { cta } = analyticsKeys;

/** What the bank allows for, until it says how many are left. */
const ATTEMPTS = 2;

interface OtpEntryOptions<Verified> {
  question: OtpQuestion;
  service: OtpService<Verified>;
  /** As the analytics call the sheet. */
  page: string;
  /** The bank's own words on a wrong code are shown beside the attempts that are left. */
  showsEveryRefusal?: boolean;
  /** A code that nobody has judged stays in its field, to be checked once more. */
  keepsUnjudged?: boolean;
  onVerified: (verified: Verified) => void;
  /** Takes over where the sheet itself can't go on by e-mail. */
  onEmailWanted?: () => void;
}

/** One showing of a sheet that takes a code: what is typed, where the code went, and what the bank says to it. */
export function useOtpEntry<Verified>(options: OtpEntryOptions<Verified>) {
  const { question, service, page, showsEveryRefusal, keepsUnjudged, onVerified, onEmailWanted } = options;
  const { handleClickEvent } = usePageLoad(page);
  const input = useRef<CodeInput>(null);
  const [channel, setChannel] = useState(question.channel);
  const [code, setCode] = useState('');
  const [isVerifying, setIsVerifying] = useState(false);
  /** As the bank has last counted them. */
  const [attemptsLeft, setAttemptsLeft] = useState<number>();
  const [isUsedUp, setIsUsedUp] = useState(false);
  useEffect(() => onSms(message => setCode(typed => codeIn(message) ?? typed)), []);

  const address = question.addresses[channel];
  const focus = () => input.current?.focusInput();
  const sendAgain = async (reference: string) => {
    setCode('');
    focus();
    try {
      if ((await service.send(reference)) === false) return false;
      if (service.renewsAttempts) setAttemptsLeft(undefined);
      showSuccessToast('otp_authentication.otpSent');
      // After too many wrong codes the field has come back only now.
      focus();
      return true;
    } catch (error) {
      showErrorToast(error);
      return false;
    }
  };
  const resend = async () => {
    handleClickEvent(cta.Resend_OTP);
    return address && sendAgain(address.reference);
  };
  const sendTo = (other: OtpChannel) => {
    const to = question.addresses[other];
    setChannel(other);
    setAttemptsLeft(undefined);
    setIsUsedUp(false);
    if (to) sendAgain(to.reference);
  };
  const sendOnEmail = () => {
    handleClickEvent(cta.send_on_email_instead);
    if (!question.addresses.email && onEmailWanted) return onEmailWanted();
    sendTo('email');
  };
  const sendOnMobile = () => {
    handleClickEvent(cta.send_on_mobile_instead);
    sendTo('mobile');
  };
  /** Goes over to the other address once a code is on its way there. */
  const switchChannel = async () => {
    const other = channel === 'mobile' ? 'email' : 'mobile';
    handleClickEvent(cta[`send_on_${other}_instead`]);
    const to = question.addresses[other];
    if (to && (await sendAgain(to.reference))) setChannel(other);
  };

  const explain = ({ extra }: ApiErrorBody, error: unknown) => {
    const count = extra?.OTPVerificationCount;
    const isLast = Number(extra?.systemcode) === SYSTEM_CODE.VERIFY_OTP_LIMIT_EXCEEDED;
    if (count !== undefined && count >= 0) setAttemptsLeft(Number(count));
    if (isLast) setIsUsedUp(true);
    const isTold = isLast || (count !== undefined && (attemptsLeft ?? ATTEMPTS) <= ATTEMPTS);
    if (showsEveryRefusal || !isTold) showErrorToast(error);
  };
  const verify = async () => {
    if (!address) return;
    handleClickEvent(cta.Verify);
    // What was said of the last code would stand beside the success of this one.
    hideToasts();
    setIsVerifying(true);
    let verified: Verified;
    try {
      verified = await service.verify(code, address.reference);
    } catch (error) {
      explain((error ?? {}) as ApiErrorBody, error);
      if (keepsUnjudged && failureOf(error) !== 'refused') return setIsVerifying(false);
      setCode('');
      setIsVerifying(false);
      return focus();
    }
    setCode('');
    setIsVerifying(false);
    // The sheet goes now: a field in focus would bring the keyboard back over what follows.
    onVerified(verified);
  };
  return {
    ...{ input, channel, address, code, isVerifying, attemptsLeft, isUsedUp },
    ...{ setCode, setChannel, focus, resend, sendOnEmail, sendOnMobile, switchChannel, verify },
  };
}

export type OtpEntry = ReturnType<typeof useOtpEntry>;
