import { cacheService, localAuthKeys } from '#/core/cache';
import { useStore } from '#/core/store';

/** Also stored in the cache: the cart itself survives a restart of the app. */
function save(ids: number[]) {
  useStore.getState().setUnconfirmedOrders(ids);
  cacheService.set(localAuthKeys.unconfirmedOrders, ids);
}

/**
 * Notes orders that have been put into the cart to be placed right away. Those that are still there later were
 * abandoned.
 */
export const markUnconfirmed = (ids: number[]) => save([...useStore.getState().unconfirmedOrders, ...ids]);

/** Removes orders from the list. They have been confirmed, or are no longer in the cart. */
export const clearUnconfirmed = (ids: number[]) =>
  save(useStore.getState().unconfirmedOrders.filter(id => !ids.includes(id)));
