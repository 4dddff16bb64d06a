import { DASHBOARD_TAB } from '#/core/constants';
import { navigateDispatch } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';

/** Ends the import: the dashboard replaces all of its screens. */
export function leaveForDashboard(isToHoldings: boolean) {
  if (isToHoldings) useStore.getState().setTabInitialValue(DASHBOARD_TAB.holdings);
  navigateDispatch('landing', 'dashboard');
}
