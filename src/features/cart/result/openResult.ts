import { beginOrder } from '#/bank/cart/orderPage';
import { ignoreBackFor } from '#/components/global/bars/useBackButton';
import { getCurrentRoute, push } from '#/core/navigation/navigation';
import type { OrderResultParams } from '../orderTypes';

/** A success shows its text after two seconds, which leaves a second to read it. */
const READING_TIME = 3000;

/** Opens the outcome of an order. */
export function openResult(params: OrderResultParams) {
  // `pushOnce` would replace another order's result in front, which the customer may not have read yet.
  push('otp_confirmation', { params: { ...params, leadsBack: getCurrentRoute() === 'otp_confirmation' } });
  // Starts the next order, unless this one isn't over: if it was rejected, it can be tried again, and if it needs
  // several codes, it continues.
  if (params.randomString !== 'CART_ITEMS_REJECTED' && !params.hasMoreGroups) beginOrder();
  ignoreBackFor(READING_TIME);
}
