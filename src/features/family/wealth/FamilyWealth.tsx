import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';

/** What the customer and the members of their family hold together. */
export const FamilyWealth = createJourneyNavigator<'family_wealth'>({
  family_dashboard: lazyComponent(async () => (await import('./FamilyDashboard')).FamilyDashboard),
});
