import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import { DashboardHome } from './DashboardHome';

/** The dashboard of a signed-in customer, both as a tab and as a screen of its own. */
export const SplashScreens = createJourneyNavigator<'dashboard'>({
  dashboard_home: DashboardHome,
  map_holding_goal: lazyComponent(
    async () => (await import('#/features/goals/MapHoldingGoal')).MapHoldingGoal,
  ),
});
