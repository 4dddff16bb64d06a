import { cacheService, localAuthKeys } from '#/core/cache';
import { useStore } from '#/core/store';

/** Also stored in the cache: the cart itself survives a restart of the app. */
function save(ids: number[]) {
  useStore.getState().setOrdersGivenUp(ids);
  cacheService.set(localAuthKeys.ordersGivenUp, ids);
}

/** Notes orders that have been put into the cart. Until they are confirmed, they count as given up. */
export const markGivenUp = (ids: number[]) => save([...useStore.getState().ordersGivenUp, ...ids]);

/** Removes orders from the list. They have been confirmed, or are no longer in the cart. */
export const clearGivenUp = (ids: number[]) =>
  save(useStore.getState().ordersGivenUp.filter(id => !ids.includes(id)));
