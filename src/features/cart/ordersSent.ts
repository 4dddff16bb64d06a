import { cacheService, localAuthKeys } from '#/core/cache';
import { now } from '#/core/clock';
import { list, needed, number, record } from '#/core/records';

/** The ids that orders have in the cart, and when they were sent. */
const SentOrders = list(record({ id: needed(number), sentAt: needed(number) }));

/** The bank works on no order for longer than this. */
const HOUR = 3_600_000;

/** The orders whose outcome isn't known. They are stored, since the bank goes on when the app is closed. */
async function underWay() {
  const sent = (await cacheService.get(localAuthKeys.ordersSent, SentOrders)) ?? [];
  return sent.filter(({ sentAt }) => now() - sentAt < HOUR);
}
const keep = (orders: Awaited<ReturnType<typeof underWay>>) =>
  cacheService.set(localAuthKeys.ordersSent, orders);

export const noteSent = async (ids: number[]) =>
  keep([...(await underWay()), ...ids.map(id => ({ id, sentAt: now() }))]);

export const forgetSent = async (ids: number[]) =>
  keep((await underWay()).filter(({ id }) => !ids.includes(id)));

/** Leaves out what the bank may be working on. An order that is taken out of the cart meanwhile couldn't be finished. */
export async function notSent<Item extends { id: number }>(items: Item[]) {
  const sent = (await underWay()).map(({ id }) => id);
  return items.filter(({ id }) => !sent.includes(id));
}
