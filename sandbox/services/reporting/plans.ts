import dayjs from 'dayjs';
import { Hono } from 'hono';
import type { SystematicPlan } from '#/bank/plans/types';
import { ORDER_CODES } from '../../codes.ts';
import { assetOf } from '../../data/funds.ts';
import { jsonParam, listReply } from '../../listQuery.ts';
import type { Order } from '../../records/orders.ts';
import { instalmentsSoFar, PLAN_NAMES, PLAN_STATUS, type Plan } from '../../records/plans.ts';
import { type Goal, portfolioOfCaller } from '../../records/portfolio.ts';

const STATUS_LABELS = { 2: 'Active', 3: 'Paused', 4: 'Expired', 7: 'Stopped' };

function rowOf(plan: Plan, orders: Order[], goals: Goal[]): SystematicPlan {
  const { fund, toFund, folio } = plan;
  const { done, previousDate, nextDate } = instalmentsSoFar(plan, orders);
  return {
    id: plan.id,
    systematicMethodId: plan.id,
    type: plan.type,
    typeLabel: PLAN_NAMES[plan.type],
    status: plan.status,
    statusLabel: STATUS_LABELS[plan.status],
    amount: plan.amount,
    frequency: ORDER_CODES.SYSTEMATICMETHODFREQUENCY.monthly,
    frequencyDay: plan.day,
    transactionCount: plan.instalments,
    currentInstallmentNo: done,
    createdDate: dayjs(plan.firstDate).subtract(7, 'day').format('YYYY-MM-DD'),
    firstExecutionDate: plan.firstDate,
    previousExecutionDate: previousDate,
    nextExecutionDate: nextDate,
    endDate: dayjs(plan.firstDate)
      .add(plan.instalments - 1, 'month')
      .format('YYYY-MM-DD'),
    instrumentId: fund.id,
    instrumentName: fund.name,
    instrumentFullName: fund.fullName,
    instrumentCategoryName: fund.category.name,
    instrumentRecommendationType: fund.recommendation,
    mutualFundDetailsReinvestFlag: 'Z',
    assetName: assetOf(fund.category.name),
    rtaType: fund.registrar,
    toInstrumentFullName: toFund?.fullName,
    serviceProviderId: fund.house.id,
    serviceProviderAccountId: folio?.id,
    serviceProviderAccountNumber: folio?.number,
    goalId: plan.goalId,
    goalName: goals.find(({ id }) => id === plan.goalId)?.name,
    cancellationReasonDetail: plan.stopReason,
  };
}

/** The default statuses. Expired plans are only sent on request. */
const ANY_BUT_EXPIRED = [PLAN_STATUS.active, PLAN_STATUS.paused, PLAN_STATUS.stopped];

/** Plans, both running and ended ones. */
export const plans = new Hono().get('/:accountId/fetchSystematicMethods', c => {
  const { plans: all, orders, goals } = portfolioOfCaller(c);
  const { status } = jsonParam<{ status?: number[] }>(c, 'searchFilter') ?? {};
  const wanted: number[] = status?.length ? status : ANY_BUT_EXPIRED;
  const rows = all.filter(plan => wanted.includes(plan.status)).map(plan => rowOf(plan, orders, goals));
  return c.json(listReply(c, rows));
});
