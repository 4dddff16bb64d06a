import { usePageLoadPerVisit } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { DASHBOARD_TAB, GOAL_ITEM } from '#/core/constants';
import { useStore } from '#/core/store';

const { pages } = analyticsKeys;

/** The analytics page of a holding's screen. It depends on the dashboard's tab that the customer came from. */
function holdingPageName(tab: number, goalType: number | undefined, page: string): string {
  if (tab === DASHBOARD_TAB.holdings) return pages.Holdings_Page + page;
  if (tab !== 0 && tab !== 1) return '';
  return (goalType === GOAL_ITEM.UNMAPPED_GOAL ? pages.Untagged_Investment_Page : pages.Nestora_Page) + page;
}

/** The analytics of an order's screen, with a page load on each visit. */
export function useOrderAnalytics(goalType: number | undefined, page: string) {
  const name = useStore(state => holdingPageName(state.currentDashboardTabIndex, goalType, page));
  const { handleClickEvent } = usePageLoadPerVisit(name);
  return { name, click: handleClickEvent };
}
