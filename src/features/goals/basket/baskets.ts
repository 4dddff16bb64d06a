import type { CartItem } from '#/bank/cart/types';
import type { BasketLine, BasketNumber } from './basketBuilder';

/** The baskets with the customer's changes. */
interface Baskets {
  lines: BasketLine[];
  /** The basket that is visible. */
  active: BasketNumber;
  /**
   * Set by the customer's first change, and by the first order. Later proposals are ignored: what the customer has
   * removed or ordered would come back with them.
   */
  isFixed?: boolean;
}

interface MovedSip {
  instrumentId: number;
  frequencyDay?: number;
  startDateForSip?: string;
}

type BasketChange =
  /** The bank proposes these schemes. They replace earlier ones. */
  | { type: 'proposed'; lines: BasketLine[] }
  | { type: 'opened'; basket: BasketNumber }
  | { type: 'ticked' | 'deleted'; id: number }
  | { type: 'edited'; line: BasketLine }
  /** Adds schemes. Those that a basket already has aren't changed. */
  | { type: 'added'; lines: BasketLine[] }
  /** The visible basket is about to be written to the cart. */
  | { type: 'orderStarted' }
  /** The visible basket has been written to the cart. The bank may have objections to its items. */
  | { type: 'written'; items: CartItem[] }
  /** The screen is visited again: earlier objections may no longer apply. */
  | { type: 'visited' }
  /** The bank has moved SIPs that came too late for their day. */
  | { type: 'moved'; sips: MovedSip[] }
  /** Orders have been placed. These are their ids in the cart. */
  | { type: 'placed'; cartItemIds: number[] };

const isSameOrder = (
  one: Pick<BasketLine, 'instrumentId' | 'transactionSubType' | 'basketId'>,
  other: BasketLine,
) =>
  one.instrumentId === other.instrumentId &&
  one.transactionSubType === other.transactionSubType &&
  one.basketId === other.basketId;

/** The lines that no basket has yet. */
export const newLines = (lines: BasketLine[], added: BasketLine[]) =>
  added.filter(line => !lines.some(other => isSameOrder(line, other)));

export const linesOf = ({ lines }: Baskets, basket: BasketNumber) =>
  lines.filter(({ basketId }) => basketId === basket);

/** The reducer for all changes to baskets. */
export function changeBaskets(baskets: Baskets, change: BasketChange): Baskets {
  if (change.type === 'proposed' && baskets.isFixed) return baskets;
  if (change.type === 'opened') return { ...baskets, active: change.basket };
  if (change.type === 'orderStarted') return { ...baskets, isFixed: true };
  if (change.type === 'written') return { ...baskets, lines: withIds(baskets, change.items) };
  // An objection only concerned the basket as it was sent.
  const lines = baskets.lines.map(line =>
    line.validationMessage ? { ...line, validationMessage: undefined } : line,
  );
  const isByCustomer = ['ticked', 'deleted', 'edited', 'added'].includes(change.type);
  // A scheme that is added before there is a proposal doesn't replace it.
  const isFixed = baskets.isFixed || (isByCustomer && lines.length > 0);
  return { ...baskets, lines: changed(lines, change), isFixed };
}

function changed(
  lines: BasketLine[],
  change: Exclude<BasketChange, { type: 'opened' | 'orderStarted' | 'written' }>,
): BasketLine[] {
  switch (change.type) {
    case 'proposed':
      return numbered(change.lines, lines);
    case 'ticked':
      return lines.map(line => (line.id === change.id ? { ...line, isSelected: !line.isSelected } : line));
    case 'deleted':
      return lines.filter(({ id }) => id !== change.id);
    case 'edited':
      return lines.map(line => (line.id === change.line.id ? change.line : line));
    case 'added':
      return [...lines, ...numbered(newLines(lines, change.lines), lines)];
    case 'moved':
      // If this basket was never in the cart, the moved SIPs belong to other orders.
      if (!lines.some(({ cartItemId }) => cartItemId)) return lines;
      return lines.map(line => {
        const sip = change.sips.find(({ instrumentId }) => instrumentId === line.instrumentId);
        if (!sip?.startDateForSip || !line.startDateForSip) return line;
        return { ...line, startDateForSip: sip.startDateForSip, frequencyDay: sip.frequencyDay };
      });
    case 'placed':
      return lines.filter(({ cartItemId }) => !cartItemId || !change.cartItemIds.includes(cartItemId));
    default:
      return lines;
  }
}

/** Gives new lines ids that the earlier ones don't have: an open form may still change one of those. */
function numbered(lines: BasketLine[], earlier: BasketLine[]) {
  const last = Math.max(0, ...earlier.map(({ id }) => id));
  return lines.map((line, index) => ({ ...line, id: last + index + 1 }));
}

/**
 * Adds the ids that the lines have in the cart, and the bank's objections. The cart's answer has no line numbers, so
 * scheme and kind identify a line. A scheme may be there twice, for two folios.
 */
function withIds({ lines, active }: Baskets, items: CartItem[]) {
  const left = [...items];
  return lines.map(line => {
    const index = left.findIndex(sent => isSameOrder({ ...sent, basketId: active } as BasketLine, line));
    if (index < 0 || !line.isSelected) return line;
    const [item] = left.splice(index, 1);
    const validationMessage = item.specificValidationMessage || item.validationMessage;
    return { ...line, cartItemId: item.id, validationMessage };
  });
}

/**
 * The items of the cart that a basket's lines have become, a different one for each line. There may be other orders for
 * the same scheme, so the basket's own items come first. `ownIds` has the ids of those that this order or an earlier try
 * has added.
 */
export function writtenItems(lines: BasketLine[], items: CartItem[], ownIds: number[]) {
  const isOwn = ({ id }: CartItem) => ownIds.includes(id);
  const left = [...items].sort((a, b) => Number(isOwn(b)) - Number(isOwn(a)));
  return lines.flatMap(line => {
    const index = left.findIndex(
      item =>
        item.instrumentId === line.instrumentId &&
        item.transactionSubType === line.transactionSubType &&
        item.totalAmount === line.totalAmount &&
        (line.goalId === undefined || item.goalId === line.goalId),
    );
    return index < 0 ? [] : left.splice(index, 1);
  });
}
