import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import { MutualFundHoldings } from './MutualFundHoldings';

export const DashboardHoldings = createJourneyNavigator<'dashboard_holdings'>({
  mutual_fund_holdings: MutualFundHoldings,
  select_goal: lazyComponent(async () => (await import('./SelectGoal')).SelectGoal),
});
