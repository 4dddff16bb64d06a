import { cacheService, localAuthKeys } from '#/core/cache';
import { after, now } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { classifyError } from '#/core/http/failure';
import { navigationRef } from '#/core/navigation/navigation';
import { number, object, required, string } from '#/core/schema';
import { sameUserCheck } from '#/core/session/sameUserCheck';
import { tellCustomer } from '#/core/session/tellCustomer';
import { useStore } from '#/core/store';

/**
 * The latest order whose outcome its customer hasn't seen. It is stored on the phone, since the app or the session may
 * end before the customer can be told.
 */
const UnseenOrder = object({ userId: required(number), kind: required(string), sentAt: required(number) });

/** How long the message is of use. Later, the customer finds the outcome among their orders. */
const DAY = 24 * 3_600_000;

export const clearUnseenOrder = () => cacheService.remove(localAuthKeys.unseenOrder);

/**
 * Sends an order, and remembers it until `tellOrderOutcome` has told the customer. If the bank certainly hasn't placed
 * it, it is forgotten at once.
 */
export async function sendOrder<Reply>(kind: 'investment' | 'deposit', send: () => Promise<Reply>) {
  const isSameUser = sameUserCheck();
  const userId = useStore.getState().user?.id;
  await cacheService.set(localAuthKeys.unseenOrder, { userId, kind, sentAt: now() });
  try {
    return await send();
  } catch (error) {
    // Once the customer has signed out, the bank's answer is dropped, and it may have placed the order.
    if (classifyError(error) !== 'unknown' && isSameUser()) await clearUnseenOrder();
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

export async function readUnseenOrder() {
  const order = await cacheService.get(localAuthKeys.unseenOrder, UnseenOrder);
  return order && now() - order.sentAt < DAY ? order : undefined;
}
