import { tellOrderOutcome, tellPostponedOutcomes, unseenOrder } from '#/bank/cart/orderState';
import { push, pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { showInfoToast } from '#/core/toasts';

/** The maintenance may still be going on. Then the notice soon comes back, in place of this message. */
const READING_TIME = 3000;

/**
 * Tells the customer that an order may have been placed, if the app or their last session ended before they saw its
 * outcome. Otherwise they might order again.
 */
export function showUnseenOrder() {
  // Outcomes that came during the sign-in are known, so they need no such message.
  tellPostponedOutcomes();
  const order = unseenOrder(useStore.getState().user?.id);
  if (!order) return;
  const show = () => {
    // The customer was in another app, and the answer came first.
    if (order.isSeen) return;
    if (order.kind === 'investment') {
      // `pushOnce` would replace another order's result in front.
      return push('otp_confirmation', { params: { leadsBack: true, cartItemIds: order.cartItemIds } });
    }
    showInfoToast('common.check_your_current_fd_rd');
    pushOnce('deposit', {});
  };
  tellOrderOutcome(order, show, READING_TIME);
}
