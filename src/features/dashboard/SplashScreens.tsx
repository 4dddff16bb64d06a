import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';
import { DashboardHome } from './DashboardHome';

/** The dashboard of a signed-in customer, both as a tab and as a screen of its own. */
export const SplashScreens = journey<'dashboard'>({
  dashboard_home: DashboardHome,
  map_holding_goal: fetched(async () => (await import('#/features/goals/MapHoldingGoal')).MapHoldingGoal),
});
