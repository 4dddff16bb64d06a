import { navigate, removeFromStack } from '#/core/navigation/navigation';
import type { RouteParams } from '#/core/navigation/routes';

/**
 * Opens the purchase form for a fund. If there already is one further down in the stack, it is removed: otherwise
 * `navigate` would return to it, and close the screens above.
 */
export function openPurchase(params: RouteParams<'sip_amount_add_to_cart'>) {
  removeFromStack('sip_amount_add_to_cart');
  navigate('sip_amount_add_to_cart', params);
}
