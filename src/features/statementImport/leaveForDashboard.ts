import { navigateDispatch } from '#/core/navigation';
import { useStore } from '#/core/store';

/** The tab of the dashboard that lists the holdings. */
const HOLDINGS = 2;

/** The import is done with: the dashboard takes the place of all that led to it. */
export function leaveForDashboard(isToHoldings: boolean) {
  if (isToHoldings) useStore.getState().setTabInitialValue(HOLDINGS);
  navigateDispatch('landing', 'dashboard');
}
