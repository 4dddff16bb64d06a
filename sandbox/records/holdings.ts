import dayjs from 'dayjs';
import type { Fund } from '../data/funds.ts';
import { sum, threeDecimals, twoDecimals } from './figures.ts';
import { type Folio, isBuy, isSell, isSuccessful, type Order } from './orders.ts';

/** The remaining units of one purchase. */
interface Lot {
  /** When it was bought. */
  date: string;
  units: number;
  /** The cost of these units. */
  amount: number;
}

/** One scheme in one folio for one goal. Amounts are rupees. */
export interface Holding {
  fund: Fund;
  goalId: number;
  folio: Folio;
  lots: Lot[];
  units: number;
  invested: number;
  value: number;
  /** A year's return in per cent. */
  xirr: number;
}

/** A sale takes the oldest units first (FIFO). */
function withoutOldest(lots: Lot[], units: number): Lot[] {
  const [oldest, ...others] = lots;
  if (!oldest || units <= 0) return lots;
  const left = threeDecimals(oldest.units - units);
  if (left <= 0) return withoutOldest(others, -left);
  return [{ ...oldest, units: left, amount: (oldest.amount * left) / oldest.units }, ...others];
}

function lotsAfter(orders: Order[]) {
  let lots: Lot[] = [];
  for (const order of orders) {
    const { placedAt: date, units = 0, amount = 0 } = order;
    if (isBuy(order)) lots.push({ date, units, amount });
    if (isSell(order)) lots = withoutOldest(lots, units);
  }
  return lots;
}

/** The yearly return that turns the cost into today's value. Purchases of the last year count as one year old. */
function yearlyReturn(lots: Lot[], value: number) {
  if (!value) return 0;
  const paid = lots.map(({ date, amount }) => ({
    amount,
    years: Math.max(dayjs().diff(date, 'day') / 365, 1),
  }));
  let [low, high] = [-0.99, 9];
  for (let step = 0; step < 30; step++) {
    const middle = (low + high) / 2;
    const grown = paid.reduce((total, { amount, years }) => total + amount * (1 + middle) ** years, 0);
    if (grown < value) low = middle;
    else high = middle;
  }
  return twoDecimals(low * 100);
}

function holding({ fund, goalId, folio }: Pick<Holding, 'fund' | 'goalId' | 'folio'>, lots: Lot[]): Holding {
  const units = threeDecimals(lots.reduce((total, lot) => total + lot.units, 0));
  const invested = sum(lots.map(({ amount }) => amount));
  const value = twoDecimals(units * fund.price);
  return { fund, goalId, folio, lots, units, invested, value, xirr: yearlyReturn(lots, value) };
}

/**
 * The holdings that follow from all successful orders, by folio. Those that were sold completely stay, with no units.
 */
export function holdingsOf(orders: Order[]): Holding[] {
  const successful = orders.filter(order => isSuccessful(order) && order.folio);
  successful.sort((a, b) => a.placedAt.localeCompare(b.placedAt));
  const groups = Map.groupBy(successful, ({ folio, fund, goalId }) => `${folio!.id}/${fund.id}/${goalId}`);
  return [...groups.values()]
    .map(own => holding(own[0] as Order & { folio: Folio }, lotsAfter(own)))
    .sort((a, b) => a.folio.id - b.folio.id);
}

/** The holdings that haven't been sold completely. */
export const heldNow = (orders: Order[]) => holdingsOf(orders).filter(({ units }) => units > 0);

/** Combines the holdings of a scheme for several goals into one for each folio. */
export function perFolio(holdings: Holding[]): Holding[] {
  const groups = Map.groupBy(holdings, ({ folio, fund }) => `${folio.id}/${fund.id}`);
  return [...groups.values()].map(own =>
    holding(
      own[0],
      own.flatMap(({ lots }) => lots),
    ),
  );
}
