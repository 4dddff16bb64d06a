import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';
import { MutualFundHoldings } from './MutualFundHoldings';

export const DashboardHoldings = journey<'dashboard_holdings'>({
  mutual_fund_holdings: MutualFundHoldings,
  select_goal: fetched(async () => (await import('./SelectGoal')).SelectGoal),
});
