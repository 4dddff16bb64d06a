import { cacheService, localAuthKeys } from '#/core/cache';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { classifyError } from '#/core/http/failure';
import { navigationRef } from '#/core/navigation/navigation';
import { number, object, required, string } from '#/core/schema';
import { tellCustomer } from '#/core/session/tellCustomer';
import { useStore } from '#/core/store';

/**
 * The latest order whose outcome its customer hasn't seen. It is stored on the phone, since the app or the session may
 * end before the customer can be told.
 */
const UnseenOrder = object({ userId: required(number), kind: required(string) });

export const clearUnseenOrder = () => cacheService.remove(localAuthKeys.unseenOrder);

/**
 * Sends an order, and remembers it until `tellOrderOutcome` has told the customer. If the bank certainly hasn't placed
 * it, it is forgotten at once.
 */
export async function sendOrder<Reply>(kind: 'investment' | 'deposit', send: () => Promise<Reply>) {
  await cacheService.set(localAuthKeys.unseenOrder, { userId: useStore.getState().user?.id, kind });
  try {
    return await send();
  } catch (error) {
    if (['refused', 'unsent'].includes(classifyError(error))) await clearUnseenOrder();
    throw error;
  }
}

/**
 * `tellCustomer` for the outcome of an order that `sendOrder` has sent. It counts as seen after `readingTime`, in
 * milliseconds. If the bank's maintenance notice has replaced all screens by then, the next sign-in tells the customer.
 */
export const tellOrderOutcome = (
  userId: number | undefined,
  show: () => void,
  readingTime = GLOBAL_TIMEOUT,
) =>
  tellCustomer(userId, () => {
    show();
    after(readingTime, () => navigationRef.isReady() && clearUnseenOrder());
  });

export const readUnseenOrder = () => cacheService.get(localAuthKeys.unseenOrder, UnseenOrder);
