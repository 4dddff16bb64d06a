/*
 * Serves the goals in a portfolio and the advice on rebalancing them. The first router lists,
 * creates and updates goals: input passes through fieldsOf, which drops fields the app may not
 * set, and then expectValid, before anything is stored. The second router looks up the customer as
 * well as the portfolio, because alertOf and planFor need both. Goals of type 1 are special: they
 * are fetched by a call of their own and can't be updated here.
 */
import dayjs from 'dayjs';
import { Hono } from 'hono';
import type { AccountGoal } from '#/bank/goals/types';
import type { GoalRebalancingRequest } from '#/features/goals/rebalancing/plan';
import { bodyOf, nextId, requireOwner } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { goalCategories } from '../data/goalCategories.ts';
import { heldNow } from '../records/holdings.ts';
import { type Goal, portfolioOf, portfolioOfCaller } from '../records/portfolio.ts';
import { alertOf, planFor } from '../records/rebalancing.ts';
import { refuse } from '../refusal.ts';
import { isRepeatedCall } from '../traffic.ts';

/**
 * An unknown or missing category gives an object whose icon is undefined.
 */
const iconOf = (categoryId?: number) => ({ icon: goalCategories.find(({ id }) => id === categoryId)?.icon });

/** The fields that the app may change. The bank stores no spaces around a name. */
const fieldsOf = ({ name, startDate, endDate, targetAmount, goalCategoryId, type }: Partial<Goal>) => ({
  name: name?.trim(),
  startDate,
  endDate,
  targetAmount,
  goalCategoryId,
  type,
});

/** Refuses a goal that ends before it starts, or whose type isn't that of its category. */
function expectValid({ startDate, endDate, goalCategoryId, type }: Partial<Goal>) {
  const category = goalCategories.find(({ id }) => id === goalCategoryId);
  // The end must be strictly later, so equal dates are refused too.
  if (!dayjs(endDate).isAfter(startDate) || category?.goalType !== type)
    refuse(400, 'Such a Nestora isn’t possible.');
}

export const goals = new Hono()
  .get('/:accountId/fetchGoalsForAccount', c => c.json(portfolioOfCaller(c).goals satisfies AccountGoal[]))
  .get('/:accountId/fetchUnclassifiedGoal', c =>
    c.json(portfolioOfCaller(c).goals.find(({ type }) => type === 1) ?? {}),
  )
  .post('/:accountId/createNewGoalForAccount', async c => {
    const account = portfolioOfCaller(c);
    const fields = fieldsOf(await bodyOf<Goal>(c));
    // The name is trimmed by now, so one that consists of spaces counts as missing. A target of 0
    // is refused as well.
    if (!fields.name || !fields.targetAmount) refuse(400, 'A Nestora needs a name and a target amount.');
    expectValid(fields);
    // A name that exists already is refused only if isRepeatedCall says so. Otherwise, two goals
    // may share a name.
    if (isRepeatedCall() && account.goals.some(({ name }) => name === fields.name)) {
      refuse(400, 'You have made this Nestora already.');
    }
    const goal = { ...fields, id: nextId(), goalCategory: iconOf(fields.goalCategoryId) } as Goal;
    account.goals.push(goal);
    return c.json(goal);
  })
  .post('/:accountId/:goalId/updateGoalForAccount', async c => {
    // Path parameters are text, while ids are numbers. A goal of type 1 gets the same 404 as an
    // unknown id.
    const goal = portfolioOfCaller(c).goals.find(
      ({ id, type }) => id === Number(c.req.param('goalId')) && type !== 1,
    );
    if (!goal) refuse(404, 'This Nestora could not be found.');
    // fieldsOf returns each key even if the app didn't send it. Without this filter, the spread
    // below would overwrite stored values with undefined.
    const changes = Object.entries(fieldsOf(await bodyOf<Goal>(c))).filter(
      ([, value]) => value !== undefined,
    );
    // The check runs on a merged copy: a new end date sent alone is compared with the stored start
    // date, and a refusal leaves the stored goal unchanged.
    const changed = { ...goal, ...Object.fromEntries(changes) };
    expectValid(changed);
    // Changes the object that the portfolio already holds, so its list needs no update. The icon
    // is looked up again in case the category has changed.
    Object.assign(goal, changed, { goalCategory: iconOf(changed.goalCategoryId) });
    return done(c, goal);
  });

/** Rebalancing of goals. */
export const rebalancing = new Hono()
  .get('/:accountId/getGoalRebalancingAlerts', c => {
    const customer = requireOwner(c, 'accountId');
    const { goals, orders } = portfolioOf(customer.id);
    const held = heldNow(orders);
    // A goal without current holdings has nothing to rebalance. Goals of type 1 also need an
    // active alert.
    const watched = goals.filter(
      ({ id, type, isAlertActive }) =>
        (type !== 1 || isAlertActive) && held.some(({ goalId }) => goalId === id),
    );
    return c.json(watched.map(goal => alertOf(customer, goal)));
  })
  .post('/:accountId/getGoalRebalancingTransactions', async c => {
    const customer = requireOwner(c, 'accountId');
    const request = await bodyOf<GoalRebalancingRequest>(c);
    const goal = portfolioOf(customer.id).goals.find(({ id }) => id === request.goalId);
    if (!goal) refuse(404, 'This Nestora could not be found.');
    return c.json(planFor(customer, goal, request));
  });
