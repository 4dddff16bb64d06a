import { cacheService, localAuthKeys } from '#/core/cache';
import { useStore } from '#/core/store';

/** The cart is still there when the app starts anew, so the list must be too. */
function keep(ids: number[]) {
  useStore.getState().setOrdersGivenUp(ids);
  cacheService.set(localAuthKeys.ordersGivenUp, ids);
}

/** These count as given up until they are confirmed. */
export const noteOrders = (ids: number[]) => keep([...useStore.getState().ordersGivenUp, ...ids]);

/** These are no longer in the cart: confirmed, or taken out. */
export const forgetOrders = (ids: number[]) =>
  keep(useStore.getState().ordersGivenUp.filter(id => !ids.includes(id)));
