/*
 * Runs the sandbox's records end to end with its seeded customers: positions and their totals,
 * order prices, switches, sales, rebalancing and the calendar of plans. Tests that change
 * something follow one path: placeItem stores an order, carryOutOrders completes it, and the
 * holdings are then read again from the portfolio's orders. The others just read the seeded data,
 * or call one function with fixed input.
 */
import { calendarOf } from '#/features/systematicPlans/rules';
import { seededCustomer } from '../bank.ts';
import { seededCustomers } from '../customers.ts';
import { assetOf, fundByName, funds } from '../data/funds.ts';
import { seededPortfolio } from '../data/portfolios.ts';
import { summaryOf } from '../services/reporting/dashboard.ts';
import type { StoredItem } from './cart.ts';
import { percentages, sum } from './figures.ts';
import { heldNow } from './holdings.ts';
import { carryOutOrders, placeItem, rejectionReason } from './ordering.ts';
import { isSuccessful, ORDER_TYPE } from './orders.ts';
import { portfolioOf } from './portfolio.ts';
import { groupedBy, positionsOf, totalsOf } from './positions.ts';
import { priceOn } from './prices.ts';
import { alertOf, planFor } from './rebalancing.ts';

// The last test replaces the clock, and a fake one left in place would reach whatever runs next.
afterEach(() => jest.useRealTimers());

/**
 * Computed while the file loads, because test.each needs its rows before the tests run. Customers
 * without positions are left out: with no rows, their weights would add up to 0 and not to 100.
 */
const withHoldings = seededCustomers().filter(({ id }) => positionsOf(id).length > 0);

test.each(withHoldings)('the figures of $key add up, however they are grouped', ({ id }) => {
  const positions = positionsOf(id);
  const { totalCurrentValue } = totalsOf(positions);
  // Deposits and securities have no goal or provider account. They must still turn up, in a group
  // of their own, or the sum would fall short.
  for (const fields of [['productId'], ['instrumentId'], ['goalId'], ['serviceProviderAccountId']] as const) {
    const rows = groupedBy([...fields], positions);
    // toBe allows no difference, so rounding must not lose a hundredth in a group.
    expect(sum(rows.map(row => row.totalCurrentValue ?? 0))).toBe(totalCurrentValue);
    expect(sum(rows.map(row => row.weightPercentage ?? 0))).toBe(100);
  }
});

test.each(withHoldings)('$key bought and sold at the prices that the funds show', ({ id }) => {
  const done = portfolioOf(id).orders.filter(isSuccessful);
  for (const { fund, placedAt, price, units = 0, amount = 0, type } of done) {
    expect(price).toBe(priceOn(fund, placedAt));
    // A bonus costs nothing, and a payout has no units. Rounding to a thousandth of a unit can make a difference of two
    // rupees.
    const isPaid = type !== ORDER_TYPE.bonus && type !== ORDER_TYPE.payout;
    // The allowance grows with the amount: for 100,000 it is 2 + 1 = 3 rupees.
    if (isPaid) expect(Math.abs(units * price! - amount)).toBeLessThan(2 + amount / 1e5);
  }
});

test('switching a whole holding to another fund keeps its value, and leaves nothing of the first fund', () => {
  const customer = seededCustomer('ADVISORY');
  const portfolio = portfolioOf(customer.id);
  const worth = () => totalsOf(positionsOf(customer.id)).totalCurrentValue;
  const before = worth();
  // Takes the first holding, whichever fund that is. The customer needs at least one.
  const [{ fund, folio, goalId }] = heldNow(portfolio.orders);
  placeItem(customer, {
    id: 1,
    lineNumber: 0,
    instrumentId: fund.id,
    secondaryInstrumentId: fundByName('Small Cap').id,
    serviceProviderAccountId: folio.id,
    goalId,
    transactionTypeId: 11,
    transactionSubType: 1,
    isAllUnits: true,
  });
  // Placing the item isn't enough for this test, which compares the holdings after the switch is
  // complete.
  carryOutOrders(portfolio);
  expect(heldNow(portfolio.orders).map(holding => holding.fund)).not.toContain(fund);
  // Units are rounded on both sides of the switch, so the value may move by less than a rupee.
  expect(Math.abs(worth() - before)).toBeLessThan(1);
});

test('FULL can switch each fund to another one of its house', () => {
  // The app offers no gold funds as a target.
  const targets = funds.filter(({ category }) => assetOf(category.name) !== 'Others');
  // A holding is stuck if its house has no other fund among the targets. The fund itself doesn't
  // count.
  const stuck = heldNow(portfolioOf(seededCustomer('FULL').id).orders).filter(
    ({ fund }) => !targets.some(({ id, house }) => house.id === fund.house.id && id !== fund.id),
  );
  // Comparing names, and not a count, makes a failure show which funds are stuck.
  expect(stuck.map(({ fund }) => fund.name)).toEqual([]);
});

test('a whole holding can be sold, but only once', () => {
  const customer = seededCustomer('SELLER');
  const [{ fund, folio, goalId, value }] = heldNow(portfolioOf(customer.id).orders);
  const sale = {
    id: 1,
    instrumentId: fund.id,
    serviceProviderAccountId: folio.id,
    goalId,
    transactionTypeId: 3,
    transactionSubType: 1,
  };
  // Checked before anything is placed, since the same sale is refused afterwards.
  expect(rejectionReason(customer, { ...sale, totalAmount: value })).toBeUndefined();
  // The sale is placed but not carried out. That alone must reserve the units.
  placeItem(customer, { ...sale, isAllUnits: true });
  const withdrawal = { transactionSubType: 2, totalAmount: 1000 };
  // Asks in four ways: for the whole holding, a number of units, an amount, and with another
  // transactionSubType. Each one is spread over the sale and replaces its fields.
  for (const more of [{ isAllUnits: true }, { quantity: 1 }, { totalAmount: 1000 }, withdrawal])
    expect(rejectionReason(customer, { ...sale, ...more })).toBe('You don’t have so many units to sell.');
});

test('a goal needs no more attention once everything that rebalances it has been carried out', () => {
  const customer = seededCustomer('FULL');
  const portfolio = portfolioOf(customer.id);
  const goal = portfolio.goals.find(({ name }) => name === 'Dream Home')!;
  const { isAlertActive, alertData } = alertOf(customer, goal);
  expect(isAlertActive).toBe(true);
  // The new SIP amount is the one that the alert itself names for closing the shortfall, so
  // following its advice should silence it.
  const { rebalancingTransactions } = planFor(customer, goal, {
    goalId: goal.id,
    fullRebalance: true,
    additionalLumpsumBuy: 0,
    additionalSIPBuy: alertData?.alertInfo?.sufficiencyData?.SIPNeeded ?? 0,
  });
  // A cart item calls the units quantity, so processUnits is renamed. The index serves as id and
  // line number, which keeps the items apart.
  for (const [id, { processUnits, ...order }] of rebalancingTransactions.entries())
    placeItem(customer, { ...order, id, lineNumber: id, quantity: processUnits } as StoredItem);
  carryOutOrders(portfolio);
  expect(alertOf(customer, goal).isAlertActive).toBe(false);
});

test('the rounding difference goes to the largest percentage', () => {
  // Three times 33.33 is 99.99, so 0.01 is left over. Among equals it goes to the first.
  expect(percentages([1, 1, 1])).toEqual([33.34, 33.33, 33.33]);
  // A total of zero must give zeros, not NaN.
  expect(percentages([0, 0])).toEqual([0, 0]);
});

// At the start and the end of a month, there are few past or future days for the plans.
test.each([3, 5, 6, 15, 26, 27])('on the %dth FULL has a plan in every state', date => {
  // Months count from 0, so this is March. The clock is set before the portfolio is made, so that
  // its plans and the calendar see the same day.
  jest.useFakeTimers({ now: new Date(2027, 2, date, 12) });
  const { plans, orders } = seededPortfolio(101);
  const sips = plans.filter(({ type }) => type === 1);
  const { days } = calendarOf(summaryOf(sips, orders), new Date());
  // Sets ignore order and repeats: each state must occur at least once, and no other may.
  expect(new Set(days.map(({ status }) => status))).toEqual(new Set([0, 1, 2, 3, 4]));
  expect(days[4].status).toBe(1);
});
