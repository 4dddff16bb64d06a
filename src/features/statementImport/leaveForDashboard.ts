import { navigateDispatch } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';

/** The tab of the dashboard that lists the holdings. */
const HOLDINGS = 2;

/** Ends the import: the dashboard replaces all of its screens. */
export function leaveForDashboard(isToHoldings: boolean) {
  if (isToHoldings) useStore.getState().setTabInitialValue(HOLDINGS);
  navigateDispatch('landing', 'dashboard');
}
