import { useEffect, useRef, useState } from 'react';
import { ItemRejectedError } from '#/bank/cart/api';
import { sleep } from '#/core/clock';
import { withTokenRefresh } from '#/core/http/withTokenRefresh';
import { goBack, pushOnce, useNavigationType, useOnNavigationFocus } from '#/core/navigation/navigation';
import { sameUserCheck } from '#/core/session/sameUserCheck';
import { useStore } from '#/core/store';
import { hideToasts, showErrorToast } from '#/core/toasts';
import { showOtpSent } from '#/features/otp/showOtpSent';
import type { RegisteredContact } from './contact';
import { buildOtpParams, type Order } from './order';
import { cleanUpCart, requestOrderOtp } from './requestOrderOtp';

/** The maximum number of tries while the token has to be refreshed. */
const TRIES = 5;
/** Pauses in milliseconds: to see the toast, and to read the reason. */
const OTP_DELAY = 500;
const FORM_DELAY = 5000;

/**
 * Puts an order into the cart, and opens the page for its OTP, which places it. A second press does nothing meanwhile.
 * If the customer has left the review, nothing opens.
 */
export function useOrderOtpRequest(order: Order, onTry: () => void) {
  const navigation = useNavigationType();
  const [isPlacing, setIsPlacing] = useState(false);
  const isInProgress = useRef(false);
  const cleanup = useRef<Promise<unknown>>(undefined);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isPlacing }), [navigation, isPlacing]);

  // If the customer comes back from the OTP, they have given up the order. It is removed from the cart: otherwise it
  // might be placed together with other orders for its goal.
  useOnNavigationFocus(() => {
    const isLeftOver = !isInProgress.current && useStore.getState().unconfirmedOrders.length > 0;
    // If this fails, the next order cleans up the cart first.
    if (isLeftOver) cleanup.current = cleanUpCart().catch(() => {});
  });

  const requestOtp = () => {
    onTry();
    return requestOrderOtp(order);
  };
  const place = async (contact: RegisteredContact, referralCode: string) => {
    // Until the phone has rendered the OTP page, it still shows the review, which can still be pressed.
    if (isInProgress.current || !navigation.isFocused()) return;
    isInProgress.current = true;
    setIsPlacing(true);
    const isSameUser = sameUserCheck();
    await cleanup.current;
    // The next customer may be signed in by now.
    if (isSameUser()) await openOtpPage(contact, referralCode);
    isInProgress.current = false;
    setIsPlacing(false);
  };
  const openOtpPage = async (contact: RegisteredContact, referralCode: string) => {
    try {
      const orderAwaitingOtp = await withTokenRefresh(requestOtp, () => navigation.isFocused(), TRIES);
      showOtpSent();
      await sleep(OTP_DELAY);
      if (navigation.isFocused()) {
        // The next page says the same, and the toast would cover its title.
        hideToasts();
        const params = buildOtpParams(order, orderAwaitingOtp, contact, referralCode);
        pushOnce('auth', { screen: 'verifyOTP', params });
      }
    } catch (error) {
      showErrorToast(error);
      if (order.kind === 'stp' && error instanceof ItemRejectedError) {
        await sleep(FORM_DELAY);
        if (navigation.isFocused()) goBack();
      }
    }
  };
  return { isPlacing, place };
}
