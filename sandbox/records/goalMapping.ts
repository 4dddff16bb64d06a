import { nextId } from '../bank.ts';
import { threeDecimals, twoDecimals } from './figures.ts';
import { type Holding, heldNow } from './holdings.ts';
import { isBuy, isSuccessful, type Order } from './orders.ts';

/** The purchases of the units that a holding still has. Sales take the oldest units, so these are the latest. */
function latestPurchases(orders: Order[], { fund, folio, goalId }: Holding) {
  const own = orders.filter(
    order =>
      isBuy(order) &&
      isSuccessful(order) &&
      order.fund.id === fund.id &&
      order.folio?.id === folio.id &&
      order.goalId === goalId,
  );
  return own.sort((a, b) => b.placedAt.localeCompare(a.placedAt));
}

/** Moves units of a holding to another goal, together with their cost. A purchase may have to be split in two. */
export function moveUnits(orders: Order[], holding: Holding, toGoalId: number, units: number) {
  let left = threeDecimals(units);
  for (const order of latestPurchases(orders, holding)) {
    const { units: bought = 0, amount = 0 } = order;
    if (left <= 0) return;
    if (bought <= left) order.goalId = toGoalId;
    else {
      const moved = { ...order, id: nextId(), goalId: toGoalId, units: left };
      moved.amount = twoDecimals((amount * left) / bought);
      order.units = threeDecimals(bought - left);
      order.amount = twoDecimals(amount - moved.amount);
      orders.splice(orders.indexOf(order) + 1, 0, moved);
    }
    left = threeDecimals(left - bought);
  }
}

export const holdingIn = (orders: Order[], fundId: number, folioId: number, goalId: number) =>
  heldNow(orders).find(
    ({ fund, folio, goalId: own }) => fund.id === fundId && folio.id === folioId && own === goalId,
  );
