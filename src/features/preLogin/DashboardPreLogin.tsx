import { journey } from '#/components/global/journey';
import { Dashbaord } from './Dashbaord';
import { PreLoginData } from './PreLoginData';

/** The dashboard for people without an account, and the screen that moves their choices into a new one. */
export const DashboardPreLogin = journey<'dashboard_pre_login'>({
  dashboard_pre_login: Dashbaord,
  PreLoginData,
});
