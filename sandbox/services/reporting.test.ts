import type { SystematicPlan } from '#/bank/plans/types';
import type { AggregatedHoldingsResponse, FolioHolding, TransactionRecord } from '#/bank/portfolio/types';
import { openSession, resetBank, seededCustomer } from '../bank.ts';
import { threeDecimals } from '../records/figures.ts';
import { carriedOut, isPending, ORDER_STATUS } from '../records/orders.ts';
import { PLAN_STATUS } from '../records/plans.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { reporting } from './reporting.ts';

beforeEach(resetBank);

/** Makes a call as a customer, for their own records. */
async function ask<T>(key: string, call: string, parameters: Record<string, unknown> = {}): Promise<T> {
  const { id, accountId } = seededCustomer(key);
  const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));
  const query = new URLSearchParams(Object.entries(parameters).map(([name, value]) => [name, asText(value)]));
  const reply = await reporting.request(`/AccountAnalytics/${accountId}/${call}?${query}`, {
    headers: { authorization: openSession(id).appAccessToken },
  });
  return reply.json() as T;
}

interface List<T> {
  data: T[];
  total: number;
}

const fundsTotal = async () =>
  (await ask<{ data: { totalMF: number } }>('FULL', 'fetchDashboardTmv')).data.totalMF;

test('an order counts as soon as it is carried out: in the total, in its folio and no longer as pending', async () => {
  const holding = async () => {
    const { data } = await ask<List<FolioHolding>>('FULL', 'fetchHoldings', {
      searchFilter: { instrumentId: 1009 },
    });
    return data[0];
  };
  const before = { total: await fundsTotal(), holding: await holding() };
  const { orders } = portfolioOf(101);
  const sale = orders.find(order => isPending(order) && order.fund.id === 1009)!;
  const { price } = sale.fund;
  const units = threeDecimals(10_000 / price);
  expect(before.holding.quantity! - before.holding.sellableQuantity!).toBeCloseTo(units);
  Object.assign(sale, carriedOut(sale));

  const after = await holding();
  expect(after.quantity).toBeCloseTo(before.holding.quantity! - units);
  expect(after.sellableQuantity).toBe(after.quantity);
  expect(await fundsTotal()).toBeCloseTo(before.total - units * price, 1);
});

test.each([[true], [false]])('folios add up to the total, whether split by goal (%s) or not', async split => {
  const { data } = await ask<List<FolioHolding>>('FULL', 'fetchHoldings', { includeAllGoals: split });
  expect(data.reduce((total, row) => total + row.totalCurrentValue!, 0)).toBeCloseTo(await fundsTotal());
});

test('a goal is in progress while it waits for an order or the first instalment of a SIP', async () => {
  const waiting = async () => {
    const reply = await ask<AggregatedHoldingsResponse>('FULL', 'fetchMultipleAggregatedCurrentHoldings');
    return reply.goalsInProgress?.map(({ name }) => name);
  };
  expect(await waiting()).toEqual(['Study Abroad']);
  const { goals, orders, plans } = portfolioOf(101);
  const goalId = goals.find(({ name }) => name === 'Study Abroad')!.id;
  for (const order of orders) if (order.goalId === goalId) order.status = ORDER_STATUS.rejected;
  expect(await waiting()).toEqual([]);
  Object.assign(plans[0], { goalId, status: PLAN_STATUS.active });
  expect(await waiting()).toEqual(['Study Abroad']);
});

const last = (rows: TransactionRecord[]) => rows.at(-1)?.transactionDate;

test('orders come newest first, in pages with the total count', async () => {
  const orderBy = { valueDate: 'DESC', orderTime: 'DESC', orderItemId: 'DESC' };
  const page = (offset: number) =>
    ask<List<TransactionRecord>>('ADVISORY', 'fetchTransactions', { offset, limit: 10, orderBy });
  const pages = [await page(0), await page(10), await page(20)];
  expect(pages.map(({ data }) => data.length)).toEqual([10, 10, 5]);
  expect(pages.map(({ total }) => total)).toEqual([25, 25, 25]);
  expect(last(pages[0].data)! >= pages[1].data[0].transactionDate!).toBe(true);
  expect(new Set(pages.flatMap(({ data }) => data.map(({ orderItemId }) => orderItemId))).size).toBe(25);
});

test.each([
  [
    'a folio of a scheme',
    { serviceProviderAccountId: [101305], instrumentId: [1003], transactionStatus: 3 },
    45,
  ],
  ['part of a name', { instrumentFullName: 'BLUECHIP', transactionStatus: [4] }, 1],
  ['transfers out', { transactionTypeId: [10, 11], transactionSubType: [2], systematicMethodType: [2] }, 8],
  ['a fund house without orders, in any status', { transactionStatus: [], serviceProviderId: [99] }, 0],
])('orders by %s', async (_, searchFilter, total) => {
  expect((await ask<List<object>>('FULL', 'fetchTransactions', { type: 'both', searchFilter })).total).toBe(
    total,
  );
});

test('plans are filtered by type and status; expired ones are only sent on request', async () => {
  const plans = async (status: number[]) =>
    (await ask<List<SystematicPlan>>('FULL', 'fetchSystematicMethods', { searchFilter: { status, type: 1 } }))
      .data;
  expect((await plans([])).map(({ status }) => status).sort()).toEqual([...Array(10).fill(2), 3, 7]);
  expect(await plans([4])).toHaveLength(3);
  expect((await plans([2])).find(({ transactionCount }) => transactionCount === 12)).toMatchObject({
    currentInstallmentNo: 3,
  });
});
