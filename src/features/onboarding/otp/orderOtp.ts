import { getAccountID } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { navigate } from '#/core/navigation';
import type { ScreenParams } from '#/core/routes';
import { useStore } from '#/core/store';
import { confirmCart } from '#/features/cart/api';

const REJECTED = 'Your order is rejected';

const userPath = (endpoint: string) => `UserManagement/AppUser/${useStore.getState().user?.id}/${endpoint}`;

export async function resendOrderOtp(cartItemId: number) {
  bodyOf(await Api.post(userPath(API_ENDPOINTS.generateOTPForTransaction), { cartItemId }));
}

/** Places the order for which the code was sent, and shows what came of it. */
export async function confirmOrder(otp: string, order: ScreenParams<'auth', 'verifyOTP'>) {
  const { otpCartItem: cartItemId, cartId, cartUniqueId, cartItemIds, rmReferralCode } = order;
  bodyOf(await Api.post(userPath(API_ENDPOINTS.verifyOTPForTransaction), { otp, cartItemId }));
  const accountId = getAccountID(useStore.getState().user);
  const request = { cartUniqueId, cartItemIds, rmReferralCode };
  const { orderStatus, code, cartItems } = await confirmCart(cartId, accountId, request);
  if (code === errors.CART_ITEMS_REJECTED) throw new Error(cartItems?.[0]?.validationMessage || REJECTED);
  if (!orderStatus) throw new Error(errors.SomethingWentWrong);
  const { isSIPLumpsumRedirection: isSIPLumpsum, swp: isSWP = false, stp: isSTP = false } = order;
  navigate('otp_confirmation', {
    params: { randomString: orderStatus, holdingJourney: true, isSIPLumpsum, isSWP, isSTP },
  });
}
