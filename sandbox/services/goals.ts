import { type Context, Hono } from 'hono';
import type { AccountGoal, GoalRebalancingAlert } from '#/features/goals/types';
import { bodyOf, nextId, owner } from '../bank.ts';
import { goalCategories } from '../data/goalCategories.ts';
import { sum } from '../records/figures.ts';
import { holdingsOf } from '../records/holdings.ts';
import { isPending } from '../records/orders.ts';
import { PLAN_STATUS, PLAN_TYPE } from '../records/plans.ts';
import { type Goal, type Portfolio, portfolioOf } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';

const ofCaller = (c: Context) => portfolioOf(owner(c, 'accountId').id);

const iconOf = (categoryId?: number) => ({ icon: goalCategories.find(({ id }) => id === categoryId)?.icon });

const YEARLY_RETURN = 1.1;
const MONTHLY_RETURN = YEARLY_RETURN ** (1 / 12);
const MONTH = 30.44 * 86_400_000;

/** Where a goal is heading, at the return that the bank reckons with. */
function alertOf(goal: Goal, { plans, orders }: Portfolio): GoalRebalancingAlert {
  const { id: goalId, targetAmount = 0, endDate, isAlertActive = false } = goal;
  const own = <T extends { goalId: number }>(list: T[]) => list.filter(one => one.goalId === goalId);
  const value = sum(own(holdingsOf(orders)).map(holding => holding.value));
  const monthly = sum(
    own(plans)
      .filter(({ type, status }) => type === PLAN_TYPE.sip && status === PLAN_STATUS.active)
      .map(({ amount }) => amount),
  );
  const months = Math.max(Math.round((Date.parse(endDate ?? '') - Date.now()) / MONTH), 1);
  const growth = MONTHLY_RETURN ** months;
  const growthOfSips = ((growth - 1) / (MONTHLY_RETURN - 1)) * MONTHLY_RETURN;
  const valueAtMaturity = Math.round(value * growth + monthly * growthOfSips);
  const gap = Math.max(targetAmount - valueAtMaturity, 0);
  return {
    goalId,
    isAlertActive,
    hasCartRebalancingItems: false,
    hasPendingOrders: own(orders).some(isPending),
    alertData: {
      totalGoalHolding: value,
      totalGoalMonthlySIP: monthly,
      goalTargetAmount: targetAmount,
      alertInfo: {
        deviationAlert: isAlertActive,
        deviationUrgentAlert: false,
        deviationAlertSIP: false,
        deviationUrgentAlertSIP: false,
        shortfallAlert: isAlertActive && gap > 0,
        shortfallUrgentAlert: false,
        sufficiencyData: {
          goalReachWithCurrentInvestment: targetAmount ? valueAtMaturity / targetAmount : 0,
          lumpsumNeeded: Math.ceil(gap / growth),
          SIPNeeded: Math.ceil(gap / growthOfSips),
          fvLumpsum10k: Math.round(10_000 * growth),
          fvSIP1k: Math.round(1_000 * growthOfSips),
          valueAtMaturity,
        },
      },
    },
  };
}

/** What the app may say of a goal; the rest is the bank's own. */
const fieldsOf = ({ name, startDate, endDate, targetAmount, goalCategoryId, type }: Partial<Goal>) => ({
  name,
  startDate,
  endDate,
  targetAmount,
  goalCategoryId,
  type,
});

export const goals = new Hono()
  .get('/:accountId/fetchGoalsForAccount', c => c.json(ofCaller(c).goals satisfies AccountGoal[]))
  .get('/:accountId/fetchUnclassifiedGoal', c =>
    c.json(ofCaller(c).goals.find(({ type }) => type === 1) ?? {}),
  )
  .post('/:accountId/createNewGoalForAccount', async c => {
    const account = ofCaller(c);
    const fields = fieldsOf(await bodyOf<Goal>(c));
    if (!fields.name || !fields.targetAmount) refuse(400, 'A Nestora needs a name and a target amount.');
    const goal = { ...fields, id: nextId(), goalCategory: iconOf(fields.goalCategoryId) } as Goal;
    account.goals.push(goal);
    return c.json(goal);
  })
  .post('/:accountId/:goalId/updateGoalForAccount', async c => {
    const goal = ofCaller(c).goals.find(({ id, type }) => id === Number(c.req.param('goalId')) && type !== 1);
    if (!goal) refuse(404, 'This Nestora could not be found.');
    const changes = Object.entries(fieldsOf(await bodyOf<Goal>(c))).filter(
      ([, value]) => value !== undefined,
    );
    Object.assign(goal, Object.fromEntries(changes));
    return c.json(goal);
  });

/** Goals that stray from their plan. */
export const rebalancing = new Hono().get('/:accountId/getGoalRebalancingAlerts', c => {
  const account = ofCaller(c);
  const held = holdingsOf(account.orders);
  const withHoldings = account.goals.filter(
    ({ id, type }) => type !== 1 && held.some(({ goalId }) => goalId === id),
  );
  return c.json(withHoldings.map(goal => alertOf(goal, account)));
});
