import { useStore } from '#/core/store';
import { AnalyticsTab } from '#/features/dashboard/tabs/AnalyticsTab';
import { GoalsTab } from '#/features/dashboard/tabs/GoalsTab';
import { open, show } from '../phone';
import { tryBadAnswers } from './tryBadAnswers';

const dashboardTab = (index: number) => () => {
  useStore.getState().setTabInitialValue(index);
  return open('dashboard');
};

tryBadAnswers({
  'order history': () => open('order_history'),
  'systematic plans': () => open('sip_calendar'),
  'mutual fund holdings': () => open('dashboard_holdings', { screen: 'mutual_fund_holdings' }),
  'the funds of no goal': () =>
    open('untagged_journey', {
      screen: 'untagged_investment',
      params: { goalsListWithUnclassified: [{ id: 101000, type: 1, totalCurrentValue: 1000 }] },
    }),
  'a fund that is held': () => open('holding_details', { instrumentId: 1002 }),
  'the reports': () => open('reports'),
  'earlier statements': () => open('reports', { screen: 'mf_central_cg_history' }),
  'demat accounts': () => open('demat'),
  'the import of a statement': () => open('cas'),
  'a goal': () => open('goal_detail', { item: { id: 101002, type: 3, name: 'Dream Home' } }),
  'another goal for a holding': () =>
    open('select_goal', { holding: { instrumentId: 1002 }, goalItem: { id: 101002, type: 3 } }),
  'the family’s requests': () => open('my_families'),
  'the family’s wealth': () => open('family_wealth'),
  'the dashboard': dashboardTab(0),
  'its holdings': dashboardTab(2),
  'its goals': () => show(<GoalsTab />),
  'its analytics': () => show(<AnalyticsTab />),
});
