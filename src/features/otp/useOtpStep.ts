import { useRef } from 'react';
import { useNavigationType } from '#/core/navigation';
import { showErrorToast, showSuccessToast } from '#/core/toasts';
import { useQuestion } from '#/core/useQuestion';
import type { SentOtp } from './api';

/** How a kind of change is confirmed. */
export interface OtpService {
  send: (reference?: string) => Promise<SentOtp>;
  verify: (code: string, reference: string) => Promise<string | undefined>;
}

/**
 * Lets a course of steps stop until the customer has confirmed it with a code: `confirm` sends one and gives the
 * reference with which the change may go out, or nothing. The screen shows `<OTPVeificationModal {...otp} />`.
 */
export function useOtpStep(service: OtpService) {
  const navigation = useNavigationType();
  const { open, ask } = useQuestion<SentOtp, string | undefined>();
  /** Until a code was right, the next attempt goes on with the same references. */
  const sent = useRef<SentOtp>(undefined);

  const confirm = async () => {
    try {
      const latest = await service.send(sent.current?.mobile.otpRefNo);
      sent.current ??= latest;
    } catch (error) {
      showErrorToast(error);
      return undefined;
    }
    // Whoever has left meanwhile is asked for nothing.
    if (!navigation.isFocused()) return undefined;
    showSuccessToast('otp_authentication.otpSent');
    const reference = await ask(sent.current);
    if (reference !== undefined) sent.current = undefined;
    return reference || undefined;
  };
  return { service, open, confirm };
}

export type OtpStep = ReturnType<typeof useOtpStep>;
