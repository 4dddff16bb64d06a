import { type Context, Hono } from 'hono';
import type {
  AggregatedHoldingsQuery,
  AggregatedHoldingsResponse,
  DashboardTmv,
  DashboardTopLevelData,
  GoalInProgress,
  HoldingsRow,
} from '#/features/reporting/types';
import type { SystematicDateSummary, SystematicDayEntry } from '#/features/systematicPlans/types';
import { owner } from '../bank.ts';
import type { Customer } from '../customers.ts';
import { lookThrough } from '../lookThrough.ts';
import {
  groupedBy,
  type Plan,
  type Portfolio,
  type Position,
  portfolioOf,
  positionsOf,
  sum,
  totalsOf,
} from '../portfolio.ts';

/** A record or list of the query string; it travels as JSON. */
const jsonParam = <T>(c: Context, name: string): T | undefined => {
  const text = c.req.query(name);
  return text ? JSON.parse(text) : undefined;
};

/** The positions that a call asks for: `goalId`, and a `searchFilter` of fields with the values that they may have. */
function askedFor(c: Context, positions: Position[]) {
  const goalId = Number(c.req.query('goalId')) || undefined;
  const filter = jsonParam<Record<string, unknown>>(c, 'searchFilter') ?? {};
  const wanted = Object.entries(filter).filter(([, values]) => Array.isArray(values) && values.length > 0);
  return positions.filter(
    position =>
      (!goalId || position.goalId === goalId) &&
      wanted.every(
        ([field, values]) =>
          !(field in position) || (values as unknown[]).includes(position[field as keyof Position]),
      ),
  );
}

function groupings(c: Context, positions: Position[]): AggregatedHoldingsResponse['calculatedHoldings'] {
  const asked = jsonParam<AggregatedHoldingsQuery['groupByConfigurations']>(c, 'groupByConfigurations');
  const limit = Number(c.req.query('limit')) || Number.POSITIVE_INFINITY;
  const offset = Number(c.req.query('offset')) || 0;
  return asked?.groupByConfigurations.map(({ groupBy }, place) => {
    const rows: HoldingsRow[] = groupedBy(
      groupBy,
      positions.filter(position => groupBy.every(field => position[field] !== undefined)),
    );
    return { data: place ? rows : rows.slice(offset, offset + limit), total: rows.length };
  });
}

/** Goals that wait for their first units. */
const goalsInProgress = ({ goals, funds, orders }: Portfolio): GoalInProgress[] =>
  goals.filter(
    ({ id, type }) =>
      type !== 1 &&
      orders.some(order => order.goalId === id && order.side === 'buy') &&
      !funds.some(({ goalId }) => goalId === id),
  );

function dashboardTotals(customer: Customer): DashboardTmv {
  const { deposits, securities } = portfolioOf(customer.id);
  const positions = positionsOf(customer.id);
  const funds = totalsOf(positions.filter(({ productId }) => productId === 5));
  const totalDeposit = sum(deposits.map(({ invested }) => invested));
  const totalDemat = sum((securities ?? []).map(({ value }) => value));
  return {
    data: {
      totalTMV: sum([funds.totalCurrentValue, totalDeposit, totalDemat]),
      totalMF: funds.totalCurrentValue,
      profitMF: funds.absoluteProfitLoss,
      percentageProfitLossMF: funds.percentageProfitLoss,
      totalDeposit,
      totalDepositMaturityAmount: sum(deposits.map(({ maturityAmount }) => maturityAmount)),
      totalDemat,
      hasDematAccount: Boolean(securities),
    },
  };
}

const entryOf = (plan: Plan): SystematicDayEntry => ({
  sipDetails: {
    instrumentFullName: plan.fund.fullName,
    amount: plan.amount,
    serviceProviderAccountNumber: plan.folioNumber,
    status: plan.status,
    goalId: plan.goalId,
    toInstrumentFullName: plan.toFund?.fullName,
    type: plan.type,
    firstExecutionDate: plan.firstExecutionDate,
  },
  orderDetails: { orderItemStatus: plan.orderStatus },
});

export function summaryOf(plans: Plan[]): SystematicDateSummary {
  const active = plans.filter(({ status }) => status === 2);
  const paused = plans.filter(({ status }) => status === 3);
  const daysOf = (some: Plan[]) => [...new Set(some.map(({ day }) => day))].sort((a, b) => a - b);
  const detailsOf = (some: Plan[]) =>
    daysOf(some).map(day => ({ [day]: some.filter(plan => plan.day === day).map(entryOf) }));
  return {
    activeCount: active.length,
    pauseCount: paused.length,
    activeDate: daysOf(active),
    pauseDate: daysOf(paused),
    activeDateDetails: detailsOf(active),
    pauseDateDetails: detailsOf(paused),
  };
}

function topLevel(customer: Customer): DashboardTopLevelData {
  const { goals, plans, orders } = portfolioOf(customer.id);
  const [sip, stp, swp] = [1, 2, 3].map(type => plans.filter(plan => plan.type === type));
  const amountOf = (side: string) =>
    sum(orders.filter(order => order.side === side).map(({ amount }) => amount));
  return {
    systematicData: { sip: summaryOf(sip), stp: summaryOf(stp), swp: summaryOf(swp) },
    systematicDataForGoal: Object.fromEntries(
      goals.map(({ id }) => [id, { sip: summaryOf(sip.filter(({ goalId }) => goalId === id)) }]),
    ),
    pendingTxnData: {
      totalPendingCount: orders.length,
      buyPendingAmount: amountOf('buy'),
      sellPendingAmount: amountOf('sell'),
    },
  };
}

/** What the customers hold, added up in every way that the app asks for. */
export const reporting = new Hono()
  .get('/AccountAnalytics/:accountId/fetchDashboardTmv', c => c.json(dashboardTotals(owner(c, 'accountId'))))
  .get('/AccountAnalytics/:accountId/fetchMultipleAggregatedCurrentHoldings', c => {
    const { id } = owner(c, 'accountId');
    return c.json({
      calculatedHoldings: groupings(c, askedFor(c, positionsOf(id))),
      goalsInProgress: goalsInProgress(portfolioOf(id)),
    } satisfies AggregatedHoldingsResponse);
  })
  .get('/AccountAnalytics/:accountId/fetchFamilyDashboardHoldings', c => {
    const { id } = owner(c, 'accountId');
    const family = [id, ...portfolioOf(id).children];
    return c.json({
      calculatedHoldings: groupings(c, askedFor(c, family.flatMap(positionsOf))),
    } satisfies AggregatedHoldingsResponse);
  })
  .get('/AccountAnalytics/:accountId/fetchUnderlyingHoldingingAnalytics', c => {
    const goalId = Number(c.req.query('goalId')) || undefined;
    const { funds } = portfolioOf(owner(c, 'accountId').id);
    return c.json(lookThrough(funds.filter(holding => !goalId || holding.goalId === goalId)));
  })
  .get('/AccountAnalytics/:accountId/fetchDashboardTopLevelData', c =>
    c.json(topLevel(owner(c, 'accountId'))),
  )
  .get('/HoldingsReporting/:accountId/viewHoldingStatement', c =>
    c.json({ data: portfolioOf(owner(c, 'accountId').id).securities ?? [] }),
  )
  .get('/InstrumentsReporting/searchForReporting', c => c.json({ totalNfo: 4 }));
