/*
 * Builds the plans and orders of one customer so that many states occur at once, whatever the
 * current date is. Days are chosen around today first, then each seed becomes a plan with the
 * instalments it has placed. Orders outside of plans are added, and everything goes to
 * `fundHistory`, which puts matching first purchases before them, sorts by time and gives out the
 * ids. An order that is added here therefore also changes the first purchases of its holding if it
 * was successful.
 */
import dayjs from 'dayjs';
import { ORDER_STATUS, ORDER_TYPE } from '../records/orders.ts';
import { PLAN_STATUS, PLAN_TYPE } from '../records/plans.ts';
import type { Portfolio } from '../records/portfolio.ts';
import { fundHistory, type Held, monthsAgo, order, planWithOrders, switchOrders } from './fundHistory.ts';
import { fundByName } from './funds.ts';

/** Days for plans in every state. They are before and after today, whatever the date is. The 5th stays free. */
function daysAroundToday() {
  // The day of the month. From the 29th on it isn't among the days below, so only the 5th is
  // missing from them.
  const today = dayjs().date();
  // Ends at 28 because every month has these days. Today is left out since it is neither before
  // nor after, and the 5th because two plans below use it as a fixed day.
  const freeDays = Array.from({ length: 28 }, (_, index) => index + 1).filter(
    day => day !== 5 && day !== today,
  );
  // The nearest days come first. On equal distance the earlier day stays in front, because the
  // sort is stable.
  freeDays.sort((a, b) => Math.abs(a - today) - Math.abs(b - today));
  // At the start and the end of a month, there are too few days on one side. The other side has to help out.
  const takeDay = (isWanted: (day: number) => boolean) =>
    freeDays.splice(Math.max(freeDays.findIndex(isWanted), 0), 1)[0];
  // Each call removes its day from the list, so the order of these lines decides who gets which.
  // On the 15th they get 14, 13, 16, 17 and 18. On the 2nd, the failed plan gets 1, and as no
  // earlier day is left, the paid plan takes the nearest remaining one, 3. The others get 4, 6 and
  // 7.
  return {
    failed: takeDay(day => day < today),
    paid: takeDay(day => day < today),
    upcoming: takeDay(day => day > today),
    paused: takeDay(day => day > today),
    transfer: takeDay(day => day > today),
  };
}

/** The plans and orders of the customer FULL, of every kind and in every state. */
export function fundsOfFull(
  userId: number,
  held: Held[],
  newGoalId: number,
): Pick<Portfolio, 'orders' | 'plans'> {
  // Taken by position, so the caller has to pass the holdings in exactly this order.
  const [bluechip, corporateBond, flexiCap, balanced, midCap, smallCap, gilt, gold, elss, liquid, soldOut] =
    held;
  const day = daysAroundToday();
  const { initiated, sentToFundHouse, inProgress, rejected, rejectedByFundHouse } = ORDER_STATUS;
  const { cancelledByCustomer, cancelledByManager, paymentFailed, failed } = ORDER_STATUS;
  const { paused, stopped, expired } = PLAN_STATUS;
  const { stp, swp } = PLAN_TYPE;

  // The position becomes part of the plan's id: for user 3, the ids run from 3700 to 3718. Add new
  // seeds at the end to keep the others' ids. `done` counts only successful instalments, so 12
  // done with a `latest` status makes 13 orders, of which the last has that status.
  const planned = [
    { from: midCap, amount: 2_500, day: 5, done: 0, total: 360, opensFolio: true },
    { from: flexiCap, amount: 5_000, day: 5, done: 12, total: 24, latest: initiated },
    { from: bluechip, amount: 10_000, day: day.paid, done: 8, total: 60 },
    // With the expired plan below and the first two purchases, this makes 45 transactions in one folio.
    { from: midCap, amount: 3_000, day: day.paid, done: 24, total: 60 },
    { from: gold, amount: 500, day: day.paid, done: 14, total: 360 },
    { from: smallCap, amount: 2_000, day: day.failed, done: 10, total: 36, latest: paymentFailed },
    { from: gilt, amount: 7_500, day: day.upcoming, done: 3, total: 12 },
    { from: elss, amount: 1_000, day: day.upcoming, done: 11, total: 12 },
    { from: corporateBond, amount: 2_000, day: day.upcoming, done: 0, total: 24 },
    { from: bluechip, amount: 1_000, day: day.upcoming, done: 5, total: 36 },
    {
      from: balanced,
      amount: 4_000,
      day: day.paused,
      done: 6,
      total: 24,
      status: paused,
      monthsWithoutInstalment: 1,
    },
    {
      from: flexiCap,
      amount: 2_000,
      day: 12,
      done: 7,
      total: 36,
      status: stopped,
      monthsWithoutInstalment: 5,
      stopReason: 'I need the money for my daughter’s school',
    },
    {
      from: midCap,
      amount: 1_500,
      day: 7,
      done: 19,
      total: 19,
      status: expired,
      monthsWithoutInstalment: 25,
    },
    {
      from: bluechip,
      amount: 1_000,
      day: 10,
      done: 12,
      total: 12,
      status: expired,
      monthsWithoutInstalment: 14,
    },
    { from: elss, amount: 500, day: 20, done: 12, total: 12, status: expired, monthsWithoutInstalment: 18 },
    { from: liquid, to: gold, type: stp, amount: 2_000, day: day.transfer, done: 2, total: 6 },
    {
      from: corporateBond,
      to: elss,
      type: stp,
      amount: 1_000,
      day: 15,
      done: 6,
      total: 6,
      status: expired,
      monthsWithoutInstalment: 9,
    },
    { from: corporateBond, type: swp, amount: 1_500, day: day.transfer, done: 10, total: 24 },
    {
      from: bluechip,
      type: swp,
      amount: 2_000,
      day: 18,
      done: 12,
      total: 12,
      status: expired,
      monthsWithoutInstalment: 13,
    },
  ].map((seed, index) => planWithOrders(userId * 1000 + 700 + index, seed));

  const { purchase, additionalPurchase, redemption, bonus, payout, reinvestment } = ORDER_TYPE;
  // The folio is undefined, so `firstPurchases` doesn't match these orders to any holding.
  const forNewGoal = (name: string) => ({ fund: fundByName(name), goalId: newGoalId, folio: undefined });
  // Just after midnight, so that orders of today lie in the past for nearly the whole day. The
  // default time of 11:20 would still be ahead in the morning.
  const today = monthsAgo(0, '00:10:00');
  // Thirteen months back. All the cancelled switches share this one moment, so sorting by time
  // leaves them in the order in which they are listed below.
  const aYearAgo = monthsAgo(13, '14:05:00');
  // This status replaces the successful one that `order` would set, so the switches don't count
  // towards the units of any holding.
  const cancelled = { amount: 2_500, status: cancelledByCustomer };
  // Ten pairs of a sale and a purchase. Those at even positions go from the corporate bond fund to
  // ELSS, the others from liquid to gold.
  const manySwitches = Array.from({ length: 10 }, (_, index) =>
    index % 2
      ? switchOrders(liquid, gold, aYearAgo, cancelled)
      : switchOrders(corporateBond, elss, aYearAgo, cancelled),
  );

  // Orders without a status are successful and count in their holding. The 80 units sold here, for
  // example, are added to what the opening purchase of that holding has to buy.
  const single = [
    order(forNewGoal('Flexi Cap'), purchase, today, { amount: 25_000, status: sentToFundHouse }),
    order(forNewGoal('Mid Cap'), purchase, today, { amount: 15_000, status: inProgress }),
    order(liquid, redemption, today, { amount: 10_000, status: initiated }),
    order(smallCap, additionalPurchase, monthsAgo(1), {
      amount: 5_000,
      status: failed,
    }),
    order(bluechip, redemption, monthsAgo(2, '12:00:00'), {
      units: 25.5,
      status: rejected,
      remark: 'The units are locked in.',
    }),
    order(gilt, additionalPurchase, monthsAgo(3, '09:30:00'), {
      amount: 12_000,
      status: rejectedByFundHouse,
      remark: 'The payment arrived after the offer had closed.',
    }),
    order(balanced, additionalPurchase, monthsAgo(4, '17:45:00'), {
      amount: 8_000,
      status: cancelledByManager,
    }),
    ...switchOrders(corporateBond, elss, monthsAgo(7, '13:15:00'), { amount: 5_000 }),
    order(soldOut, redemption, monthsAgo(8), { units: 80 }),
    order(bluechip, bonus, monthsAgo(10, '00:15:00'), { units: 4, amount: 0 }),
    order(balanced, payout, monthsAgo(12, '10:00:00'), { units: 0, amount: 1_240 }),
    order(gilt, reinvestment, monthsAgo(12, '10:00:00'), { amount: 1_815.5 }),
    // All sales come before all purchases, as in orders that are placed together.
    ...manySwitches.map(([out]) => out),
    ...manySwitches.map(([, into]) => into),
  ];
  // Has to be complete before `fundHistory` runs, because the first purchases are worked out from
  // what these orders leave over.
  const later = [...planned.flatMap(({ orders }) => orders), ...single];
  return {
    plans: planned.map(({ plan }) => plan),
    orders: fundHistory(userId, held, later),
  };
}
