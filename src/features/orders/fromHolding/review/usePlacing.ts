import { useEffect, useRef, useState } from 'react';
import { ItemRejected } from '#/bank/cart/api';
import { pause } from '#/core/clock';
import { onceRenewed } from '#/core/http/onceRenewed';
import { goBack, navigate, useNavigationType, useOnNavigationFocus } from '#/core/navigation';
import { useStore } from '#/core/store';
import { hideToasts, showErrorToast, showSuccessToast } from '#/core/toasts';
import type { RegisteredContact } from './contact';
import { buildOtpParams, type Order } from './order';
import { placeOrder, tidiedCart } from './placeOrder';

/** A sale is tried so often while its session has to be renewed. */
const SALE_TRIES = 5;
/** In milliseconds: until the toast is seen, the reason read. */
const BEFORE_OTP = 500;
const BEFORE_FORM = 5000;

/** Places an order once at a time, and leads on to its OTP. Whoever has left the review is led nowhere. */
export function usePlacing(order: Order, onTry: () => void) {
  const navigation = useNavigationType();
  const [isPlacing, setIsPlacing] = useState(false);
  const isUnderWay = useRef(false);
  const tidying = useRef<Promise<unknown>>(undefined);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isPlacing }), [navigation, isPlacing]);

  // Who comes back from the OTP has given up the order. Left in the cart, it could go out with others of its goal.
  useOnNavigationFocus(() => {
    const isLeftOver = !isUnderWay.current && useStore.getState().ordersGivenUp.length > 0;
    if (isLeftOver) tidying.current = tidiedCart(order).catch(() => {});
  });

  const tryToPlace = () => {
    onTry();
    return placeOrder(order);
  };
  const place = async (contact: RegisteredContact, referralCode: string) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsPlacing(true);
    const tries = order.kind === 'sell' ? SALE_TRIES : 1;
    await tidying.current;
    try {
      const added = await onceRenewed(tryToPlace, () => navigation.isFocused(), tries);
      showSuccessToast('otp_authentication.otpSent');
      await pause(BEFORE_OTP);
      if (navigation.isFocused()) {
        // The next page says so itself, where the toast would hide its title.
        hideToasts();
        const params = buildOtpParams(order, added, contact, referralCode);
        navigate('auth', { screen: 'verifyOTP', params });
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
