import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { Dashbaord } from './Dashbaord';
import { PreLoginData } from './PreLoginData';

/** The dashboard for people without an account, and the screen that moves their choices into a new one. */
export const DashboardPreLogin = createJourneyNavigator<'dashboard_pre_login'>({
  dashboard_pre_login: Dashbaord,
  PreLoginData,
});
