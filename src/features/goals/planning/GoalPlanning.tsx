import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** Planning a goal, from its kind to the funds for it. */
export const GoalPlanning = journey<'goal_planning'>({
  goal_plan: fetched(async () => (await import('./GoalPlan')).GoalPlan),
  create_goal: fetched(async () => (await import('./CreateGoal')).CreateGoal),
  investment: fetched(async () => (await import('./Investment')).Investment),
  order_successful: fetched(
    async () => (await import('#/features/samples/goals/OrderSuccessful')).OrderSuccessful,
  ),
  review_investment_basket: fetched(
    async () => (await import('../basket/ReviewInvestmentBasket')).ReviewInvestmentBasket,
  ),
  nestora_created: fetched(async () => (await import('./NestoraCreated')).NestoraCreated),
  nestora_benefits: fetched(async () => (await import('./NestoraBenefits')).NestoraBenefits),
});
