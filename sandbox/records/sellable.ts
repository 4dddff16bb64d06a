import dayjs from 'dayjs';
import { threeDecimals } from './figures.ts';
import type { Holding } from './holdings.ts';
import { isPending, isSell, type Order } from './orders.ts';

/** The category of tax savers, and for how many years they are locked in. */
const ELSS = 23;
const LOCKED_FOR = 3;

/** Units that aren't locked in. */
function freeUnits({ fund, lots, units }: Holding) {
  if (fund.category.id !== ELSS) return units;
  const lockedSince = dayjs().subtract(LOCKED_FOR, 'year');
  const free = lots.filter(({ date }) => dayjs(date).isBefore(lockedSince));
  return free.reduce((total, lot) => total + lot.units, 0);
}

/** How many units of a holding can be sold now: those that aren't locked in, and aren't part of a pending sale. */
export function sellableUnits(holding: Holding, orders: Order[], ofGoal?: number) {
  const { fund, folio } = holding;
  const beingSold = orders.filter(
    order =>
      isPending(order) &&
      isSell(order) &&
      order.fund.id === fund.id &&
      order.folio?.id === folio.id &&
      (!ofGoal || order.goalId === ofGoal),
  );
  const soldUnits = beingSold.reduce(
    (total, order) => total + (order.units ?? (order.amount ?? 0) / fund.price),
    0,
  );
  return Math.max(threeDecimals(freeUnits(holding) - soldUnits), 0);
}
