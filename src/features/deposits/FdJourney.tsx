import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';

/** Booking a deposit. */
export const FdJourney = createJourneyNavigator<'fd_journey'>({
  fd_dashboard: lazyComponent(async () => (await import('./booking/FDDashboard')).FDDashboard),
  otp: lazyComponent(
    async () => (await import('#/features/samples/deposits/OtpAuthentication')).OtpAuthentication,
  ),
  review_order: lazyComponent(async () => (await import('./booking/ReviewOrder')).ReviewOrder),
  order_success: lazyComponent(
    async () => (await import('#/features/samples/deposits/OrderSuccessful')).OrderSuccessful,
  ),
  select_branch: lazyComponent(async () => (await import('#/features/referral/SelectBranch')).SelectBranch),
});
