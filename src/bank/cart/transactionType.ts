import { switchInTranscationId } from '#/core/constants';

/** The sale of a part of a holding. */
export const SELL_PART = 3;
/** The sale of all units of a holding, whatever the order's own number of units. */
export const SELL_ALL = 4;
/** A switch, and an STP. */
export const SWITCH = 11;

/** The kinds of orders that customers know. */
export type InvestmentMode = 'SIP' | 'Lump sum' | 'SWP' | 'STP' | 'Switch';

interface OrderType {
  /** Each `transactionTypeId` that the bank has for it. */
  ids: number[];
  /** More of them, which only orders in the cart have. */
  cartIds?: number[];
  /** More of them, which only placed orders have. */
  historyIds?: number[];
  /** 1 buys, 2 sells. */
  side: 1 | 2;
  /** As a single order. */
  once: InvestmentMode;
  /** As an instalment of a plan. */
  monthly: InvestmentMode;
}

/** All types of orders for funds. The cart, the order history and its filters take them from here. */
export const ORDER_TYPES: Record<'purchase' | 'sale' | 'switch', OrderType> = {
  purchase: { ids: [1, 2], cartIds: [21], historyIds: [75], side: 1, once: 'Lump sum', monthly: 'SIP' },
  sale: { ids: [SELL_PART, SELL_ALL], side: 2, once: 'Lump sum', monthly: 'SWP' },
  switch: { ids: [10, SWITCH], historyIds: [switchInTranscationId], side: 2, once: 'Switch', monthly: 'STP' },
};

/** The type of an order in the cart or in the history, by its `transactionTypeId`. */
export const orderTypeOf = (id: number, place: 'cartIds' | 'historyIds') =>
  Object.values(ORDER_TYPES).find(({ ids, [place]: more = [] }) => [...ids, ...more].includes(id));

/** Whether an order in the cart buys (1), sells (2) or does neither (0), by its `transactionTypeId`. */
export const transactionType = (id = 0) => orderTypeOf(id, 'cartIds')?.side ?? 0;

export const isPurchase = ({ transactionTypeId }: { transactionTypeId?: number }) =>
  transactionType(transactionTypeId) === 1;
