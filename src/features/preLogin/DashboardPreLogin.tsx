import { journey } from '#/components/global/journey';
import { Dashbaord } from './Dashbaord';
import { PreLoginData } from './PreLoginData';

/** The dashboard of who has no account yet, and the way by which their choices get into the account they open. */
export const DashboardPreLogin = journey<'dashboard_pre_login'>({
  dashboard_pre_login: Dashbaord,
  PreLoginData,
});
