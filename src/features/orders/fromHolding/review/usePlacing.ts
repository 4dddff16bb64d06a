import { useEffect, useRef, useState } from 'react';
import { pause } from '#/core/clock';
import { failureOf } from '#/core/http/failure';
import { goBack, navigate, useNavigationType } from '#/core/navigation';
import { hideToasts, showErrorToast, showSuccessToast } from '#/core/toasts';
import { ItemRejected } from '#/features/cart/api';
import type { ChangedCart } from '#/features/cart/types';
import type { RegisteredContact } from './contact';
import { buildOtpParams, type Order } from './order';
import { placeOrder } from './placeOrder';

const TRIES = 5;
/** In milliseconds: until the session is renewed, the toast seen, the reason read. */
const BEFORE_NEXT_TRY = 3000;
const BEFORE_OTP = 500;
const BEFORE_FORM = 5000;

/** Places an order once at a time, and leads on to its OTP. Whoever has left the review is led nowhere. */
export function usePlacing(order: Order, onTry: () => void) {
  const navigation = useNavigationType();
  const [isPlacing, setIsPlacing] = useState(false);
  const isUnderWay = useRef(false);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isPlacing }), [isPlacing]);

  /** A sale whose session had to be renewed is tried again: nothing of it has reached the cart. */
  const tryToPlace = async (triesLeft: number): Promise<ChangedCart | undefined> => {
    onTry();
    try {
      return await placeOrder(order);
    } catch (error) {
      if (order.kind !== 'sell' || triesLeft === 1 || failureOf(error) !== 'signedOut') throw error;
    }
    await pause(BEFORE_NEXT_TRY);
    return navigation.isFocused() ? tryToPlace(triesLeft - 1) : undefined;
  };

  const place = async (contact: RegisteredContact, referralCode: string) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsPlacing(true);
    try {
      const added = await tryToPlace(TRIES);
      if (added) {
        showSuccessToast('otp_authentication.otpSent');
        await pause(BEFORE_OTP);
        if (navigation.isFocused()) {
          // The next page says so itself, where the toast would hide its title.
          hideToasts();
          navigate('auth', {
            screen: 'verifyOTP',
            params: buildOtpParams(order, added, contact, referralCode),
          });
        }
      }
    } catch (error) {
      showErrorToast(error);
      if (order.kind === 'stp' && error instanceof ItemRejected) {
        await pause(BEFORE_FORM);
        if (navigation.isFocused()) goBack();
      }
    }
    isUnderWay.current = false;
    setIsPlacing(false);
  };
  return { isPlacing, place };
}
