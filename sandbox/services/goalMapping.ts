/*
 * Reassigns parts of a customer's portfolio to another goal: an amount out of one holding, or a
 * SIP together with its instalments. Both calls find the caller's portfolio, look up what is to be
 * moved and the target goal, and then change the portfolio's records in place. The checks come
 * before the first change, so a refused call leaves the orders and plans as they were.
 */
import { Hono } from 'hono';
import type { HoldingTransfer } from '#/features/goals/mapping/api';
import { bodyOf } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { holdingIn, moveInstalments, moveUnits } from '../records/goalMapping.ts';
import { type Portfolio, portfolioOfCaller } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';

const MIN_AMOUNT = 1000;
/** Allows for a small difference: the fund's price may have changed since the app read it. */
const isAbout = (one: number, other: number) => Math.abs(one - other) < 1;

/**
 * The result is used as a goal without another check, so this relies on refuse never returning.
 */
const goalIn = ({ goals }: Portfolio, id: number) =>
  goals.find(goal => goal.id === id) ?? refuse(404, 'This Nestora could not be found.');

/** Moves holdings and SIPs to other goals. */
export const goalMapping = new Hono()
  .post('/:accountId/transferAmountBetweenGoals', async c => {
    const account = portfolioOfCaller(c);
    const transfer = await bodyOf<Required<HoldingTransfer>>(c);
    const { fromGoalId, instrumentId, serviceProviderAccountId, transferAmount } = transfer;
    const goal = goalIn(account, transfer.toGoalId);
    const holding = holdingIn(account.orders, instrumentId, serviceProviderAccountId, fromGoalId);
    // The app sends the value it last showed. A difference of 1 or more means that the customer
    // decided on outdated figures.
    if (!holding || !isAbout(holding.value, transfer.initialAmountInFromGoal)) {
      refuse(400, 'This holding has changed. Please open it again.');
    }
    const { value, units, fund } = holding;
    const isWhole = isAbout(value, transferAmount);
    // Neither part of a split may be below 1000. From a holding of 5000, moving 4000 is possible,
    // but 4500 would leave 500 behind. Moving the whole holding is exempt, so small holdings can
    // still move.
    if (!isWhole && (transferAmount < MIN_AMOUNT || value - transferAmount < MIN_AMOUNT)) {
      refuse(400, 'This amount can’t be moved.');
    }
    // A whole move takes the exact units, as dividing the amount by the price could leave a tiny
    // remainder in the old goal.
    moveUnits(account.orders, holding, goal.id, isWhole ? units : transferAmount / fund.price);
    return done(c, { toGoalId: goal.id, transferAmount });
  })
  .post('/:accountId/mapSIPtoGoal', async c => {
    const account = portfolioOfCaller(c);
    const { toGoalId, systematicMethodId } = await bodyOf<Record<string, number>>(c);
    const plan = account.plans.find(({ id }) => id === systematicMethodId);
    if (!plan) refuse(404, 'We don’t know this SIP.');
    const goal = goalIn(account, toGoalId);
    // While the instalments move, the plan still carries its old goal.
    moveInstalments(account.orders, plan, goal.id);
    plan.goalId = goal.id;
    return done(c, { systematicMethodId, toGoalId });
  });
