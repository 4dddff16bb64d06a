import { Hono } from 'hono';
import type { SystematicDateSummary, SystematicDayEntry } from '#/bank/plans/types';
import type { DashboardTmv, DashboardTopLevelData } from '#/bank/portfolio/types';
import { requireOwner } from '../../bank.ts';
import type { Customer } from '../../customers.ts';
import { investedIn, maturityAmountOf } from '../../records/deposits.ts';
import { sum } from '../../records/figures.ts';
import { carriedOut, isBuy, isPending, isSell, ORDER_TYPE, type Order } from '../../records/orders.ts';
import { instalmentsSoFar, PLAN_STATUS, PLAN_TYPE, type Plan } from '../../records/plans.ts';
import { portfolioOf } from '../../records/portfolio.ts';
import { MUTUAL_FUNDS, positionsOf, totalsOf } from '../../records/positions.ts';

function dashboardTotals(customer: Customer): DashboardTmv {
  const { deposits, securities } = portfolioOf(customer.id);
  const positions = positionsOf(customer.id);
  const funds = totalsOf(positions.filter(({ productId }) => productId === MUTUAL_FUNDS.productId));
  const totalDeposit = sum(deposits.map(investedIn));
  const totalDemat = sum((securities ?? []).map(({ value }) => value));
  return {
    data: {
      totalTMV: sum([funds.totalCurrentValue, totalDeposit, totalDemat]),
      totalMF: funds.totalCurrentValue,
      profitMF: funds.absoluteProfitLoss,
      percentageProfitLossMF: funds.percentageProfitLoss,
      totalDeposit,
      totalDepositMaturityAmount: sum(deposits.map(maturityAmountOf)),
      totalDemat,
      hasDematAccount: Boolean(securities),
    },
  };
}

const entryOf = (plan: Plan, orders: Order[]): SystematicDayEntry => ({
  sipDetails: {
    instrumentFullName: plan.fund.fullName,
    amount: plan.amount,
    serviceProviderAccountNumber: plan.folio?.number,
    status: plan.status,
    goalId: plan.goalId,
    toInstrumentFullName: plan.toFund?.fullName,
    type: plan.type,
    firstExecutionDate: plan.firstDate,
  },
  orderDetails: { orderItemStatus: instalmentsSoFar(plan, orders).statusThisMonth },
});

/** Plans by the day on which they fall due. */
export function summaryOf(plans: Plan[], orders: Order[]): SystematicDateSummary {
  const active = plans.filter(({ status }) => status === PLAN_STATUS.active);
  const paused = plans.filter(({ status }) => status === PLAN_STATUS.paused);
  const daysOf = (some: Plan[]) => [...new Set(some.map(({ day }) => day))].sort((a, b) => a - b);
  const detailsOf = (some: Plan[]) =>
    daysOf(some).map(day => ({
      [day]: some.filter(plan => plan.day === day).map(plan => entryOf(plan, orders)),
    }));
  return {
    activeCount: active.length,
    pauseCount: paused.length,
    activeTotalAmount: sum(active.map(({ amount }) => amount)),
    activeDate: daysOf(active),
    pauseDate: daysOf(paused),
    activeDateDetails: detailsOf(active),
    pauseDateDetails: detailsOf(paused),
  };
}

function topLevel(customer: Customer): DashboardTopLevelData {
  const { goals, plans, orders } = portfolioOf(customer.id);
  const summary = (type: number, goalId?: number) =>
    summaryOf(
      plans.filter(plan => plan.type === type && (!goalId || plan.goalId === goalId)),
      orders,
    );
  // Only one side of a switch counts.
  const pending = orders.filter(order => isPending(order) && order.type !== ORDER_TYPE.switchIn);
  const amountOf = (some: Order[]) => sum(some.map(order => carriedOut(order).amount));
  return {
    systematicData: {
      sip: summary(PLAN_TYPE.sip),
      stp: summary(PLAN_TYPE.stp),
      swp: summary(PLAN_TYPE.swp),
    },
    systematicDataForGoal: Object.fromEntries(
      goals.map(({ id }) => [id, { sip: summary(PLAN_TYPE.sip, id) }]),
    ),
    pendingTxnData: {
      totalPendingCount: pending.length,
      buyPendingAmount: amountOf(pending.filter(isBuy)),
      sellPendingAmount: amountOf(pending.filter(isSell)),
    },
  };
}

/** The data for the start of the dashboard. */
export const dashboard = new Hono()
  .get('/:accountId/fetchDashboardTmv', c => c.json(dashboardTotals(requireOwner(c, 'accountId'))))
  .get('/:accountId/fetchDashboardTopLevelData', c => c.json(topLevel(requireOwner(c, 'accountId'))));
