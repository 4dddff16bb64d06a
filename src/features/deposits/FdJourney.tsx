import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** Booking a deposit. */
export const FdJourney = journey<'fd_journey'>({
  fd_dashboard: fetched(async () => (await import('./booking/FDDashboard')).FDDashboard),
  otp: fetched(async () => (await import('#/features/samples/deposits/OtpAuthentication')).OtpAuthentication),
  review_order: fetched(async () => (await import('./booking/ReviewOrder')).ReviewOrder),
  order_success: fetched(
    async () => (await import('#/features/samples/deposits/OrderSuccessful')).OrderSuccessful,
  ),
  select_branch: fetched(async () => (await import('#/features/referral/SelectBranch')).SelectBranch),
});
