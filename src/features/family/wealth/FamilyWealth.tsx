import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** What the customer and the members of their family hold together. */
export const FamilyWealth = journey<'family_wealth'>({
  family_dashboard: fetched(async () => (await import('./FamilyDashboard')).FamilyDashboard),
});
