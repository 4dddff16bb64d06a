import { nextId } from '../bank.ts';
import { threeDecimals, twoDecimals } from './figures.ts';
import { type Holding, heldNow } from './holdings.ts';
import { isBuy, isSuccessful, type Order } from './orders.ts';
import type { Plan } from './plans.ts';

/** The purchases of the units that a holding still has. Sales take the oldest units, so these are the latest. */
function latestPurchases(orders: Order[], { fund, folio, goalId }: Holding) {
  const purchases = orders.filter(
    order =>
      isBuy(order) &&
      isSuccessful(order) &&
      order.fund.id === fund.id &&
      order.folio?.id === folio.id &&
      order.goalId === goalId,
  );
  return purchases.sort((a, b) => b.placedAt.localeCompare(a.placedAt));
}

/** Moves units of a holding to another goal, together with their cost. A purchase may have to be split in two. */
export function moveUnits(orders: Order[], holding: Holding, toGoalId: number, units: number) {
  let unitsLeft = threeDecimals(units);
  for (const order of latestPurchases(orders, holding)) {
    const { units: bought = 0, amount = 0 } = order;
    if (unitsLeft <= 0) return;
    if (bought <= unitsLeft) order.goalId = toGoalId;
    else {
      const moved = { ...order, id: nextId(), goalId: toGoalId, units: unitsLeft };
      moved.amount = twoDecimals((amount * unitsLeft) / bought);
      order.units = threeDecimals(bought - unitsLeft);
      order.amount = twoDecimals(amount - moved.amount);
      orders.splice(orders.indexOf(order) + 1, 0, moved);
    }
    unitsLeft = threeDecimals(unitsLeft - bought);
  }
}

export const holdingIn = (orders: Order[], fundId: number, folioId: number, goalId: number) =>
  heldNow(orders).find(
    holding => holding.fund.id === fundId && holding.folio.id === folioId && holding.goalId === goalId,
  );

/** Moves what a SIP has bought so far to another goal, except for what has been sold since. */
export function moveInstalments(orders: Order[], plan: Plan, toGoalId: number) {
  const holding = plan.folio && holdingIn(orders, plan.fund.id, plan.folio.id, plan.goalId);
  const instalments = orders.filter(order => order.plan === plan && isSuccessful(order));
  const bought = instalments.reduce((total, { units = 0 }) => total + units, 0);
  if (holding) moveUnits(orders, holding, toGoalId, Math.min(bought, holding.units));
}
