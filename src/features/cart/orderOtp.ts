import { currentAccountId } from '#/core/account';
import { errors, Refusal } from '#/core/errors';
import { failureOf } from '#/core/http/failure';
import { clearQuery } from '#/core/queryClient';
import type { ScreenParams } from '#/core/routes';
import { useStore } from '#/core/store';
import { confirmCart } from './api';
import { verifyTransactionOtp } from './orderApi';
import { showResult } from './showResult';

const REJECTED = 'Your order is rejected';

/** Places the order for which the code was sent, and shows what came of it. */
export async function confirmOrder(otp: string, order: ScreenParams<'auth', 'verifyOTP'>) {
  const { otpCartItem, cartId, cartUniqueId = '', cartItemIds = [], rmReferralCode } = order;
  if (!otpCartItem) throw new Error(errors.SomethingWentWrong);
  await verifyTransactionOtp(otp, otpCartItem);
  const userId = useStore.getState().user?.id;
  const request = { cartUniqueId, cartItemIds, rmReferralCode };
  const result = await confirmCart(cartId, currentAccountId(), request).catch(error => {
    // The order may stand: it must not look as if it could be placed again.
    if (failureOf(error) === 'unknown') return undefined;
    throw error;
  });
  if (result?.code === errors.CART_ITEMS_REJECTED) {
    const [item] = result.cartItems ?? [];
    throw new Refusal(item?.specificValidationMessage || item?.validationMessage || REJECTED);
  }
  // What the customer holds and has under way is another now.
  clearQuery();
  const { isSIPLumpsumRedirection: isSIPLumpsum, swp: isSWP = false, stp: isSTP = false } = order;
  showResult(userId, { randomString: result?.orderStatus, isSIPLumpsum, isSWP, isSTP });
}
