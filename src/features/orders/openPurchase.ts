import { forget, navigate } from '#/core/navigation';
import type { RouteParams } from '#/core/routes';

/**
 * Opens the form in which a fund is bought. One that lies open further down makes room for it: `navigate` would go back
 * to that one, and close the screen that the customer comes from.
 */
export function openPurchase(params: RouteParams<'sip_amount_add_to_cart'>) {
  forget('sip_amount_add_to_cart');
  navigate('sip_amount_add_to_cart', params);
}
