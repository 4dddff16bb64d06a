/** The sale of a part of a holding. */
export const SELL_PART = 3;
/** The sale of all units of a holding, whatever the order's own number of units. */
export const SELL_ALL = 4;

const BUY = [1, 2, 21];
const SELL = [SELL_PART, SELL_ALL, 10, 11];

/** Whether an order buys (1), sells (2) or does neither (0), by its `transactionTypeId`. */
export function transactionType(id?: number): 0 | 1 | 2 {
  if (id === undefined) return 0;
  if (BUY.includes(id)) return 1;
  return SELL.includes(id) ? 2 : 0;
}

export const isPurchase = ({ transactionTypeId }: { transactionTypeId?: number }) =>
  transactionType(transactionTypeId) === 1;
