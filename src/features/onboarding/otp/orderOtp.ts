import { currentAccountId } from '#/core/account';
import { errors, Refusal } from '#/core/errors';
import { failureOf } from '#/core/http/failure';
import { navigate } from '#/core/navigation';
import { clearQuery } from '#/core/queryClient';
import type { ScreenParams } from '#/core/routes';
import { confirmCart } from '#/features/cart/api';
import { verifyTransactionOtp } from '#/features/cart/orderApi';

const REJECTED = 'Your order is rejected';

/** Places the order for which the code was sent, and shows what came of it. */
export async function confirmOrder(otp: string, order: ScreenParams<'auth', 'verifyOTP'>) {
  const { otpCartItem, cartId, cartUniqueId = '', cartItemIds = [], rmReferralCode } = order;
  if (!otpCartItem) throw new Error(errors.SomethingWentWrong);
  await verifyTransactionOtp(otp, otpCartItem);
  const accountId = currentAccountId();
  const request = { cartUniqueId, cartItemIds, rmReferralCode };
  const result = await confirmCart(cartId, accountId, request).catch(error => {
    // The order may stand: it must not look as if it could be placed again.
    if (failureOf(error) === 'unknown') return undefined;
    throw error;
  });
  if (result?.code === errors.CART_ITEMS_REJECTED) {
    throw new Refusal(result.cartItems?.[0]?.validationMessage || REJECTED);
  }
  // What the customer holds and has under way is another now.
  clearQuery();
  const { isSIPLumpsumRedirection: isSIPLumpsum, swp: isSWP = false, stp: isSTP = false } = order;
  navigate('otp_confirmation', {
    params: { randomString: result?.orderStatus, isSIPLumpsum, isSWP, isSTP },
  });
}
