import { nextId } from '../bank.ts';
import { threeDecimals, twoDecimals } from './figures.ts';
import { type Holding, holdingsOf } from './holdings.ts';
import { isBuy, isSuccessful, type Order } from './orders.ts';

/** What a holding still has are the units that were bought last. */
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

/** Gives units of a holding to another goal, with what was paid for them. A purchase that is parted becomes two. */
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
  holdingsOf(orders).find(
    ({ fund, folio, goalId: own, units }) =>
      fund.id === fundId && folio.id === folioId && own === goalId && units > 0,
  );
