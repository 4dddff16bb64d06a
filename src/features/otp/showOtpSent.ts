import { sessionState } from '#/core/session/state';
import { isAway } from '#/core/session/tellCustomer';
import { showSuccessToast } from '#/core/toasts';

/**
 * Says that a code has been sent. Unlike other messages, it doesn't wait for the customer's return: they may be reading
 * the code in another app, and would think that there is a second one.
 */
export function showOtpSent() {
  if (!isAway() && sessionState() !== 'locked') showSuccessToast('otp_authentication.otpSent');
}
