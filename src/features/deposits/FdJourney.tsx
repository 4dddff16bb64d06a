import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';
import { PlaceholderScreen } from '#/components/global/PlaceholderScreen';

/** Booking a deposit. */
export const FdJourney = journey<'fd_journey'>({
  fd_dashboard: fetched(async () => (await import('./booking/FDDashboard')).FDDashboard),
  otp: PlaceholderScreen,
  review_order: fetched(async () => (await import('./booking/ReviewOrder')).ReviewOrder),
  order_success: PlaceholderScreen,
  select_branch: fetched(async () => (await import('#/features/referral/SelectBranch')).SelectBranch),
});
