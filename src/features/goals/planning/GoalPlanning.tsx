import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';

/** Planning a goal, from its kind to the funds for it. */
export const GoalPlanning = createJourneyNavigator<'goal_planning'>({
  goal_plan: lazyComponent(async () => (await import('./GoalPlan')).GoalPlan),
  create_goal: lazyComponent(async () => (await import('./CreateGoal')).CreateGoal),
  investment: lazyComponent(async () => (await import('./Investment')).Investment),
  order_successful: lazyComponent(
    async () => (await import('#/features/samples/goals/OrderSuccessful')).OrderSuccessful,
  ),
  review_investment_basket: lazyComponent(
    async () => (await import('../basket/ReviewInvestmentBasket')).ReviewInvestmentBasket,
  ),
  nestora_created: lazyComponent(async () => (await import('./NestoraCreated')).NestoraCreated),
  nestora_benefits: lazyComponent(async () => (await import('./NestoraBenefits')).NestoraBenefits),
});
