import { analyticsKeys } from '#/core/analytics/analyticsKeys';

const { pages } = analyticsKeys;

/** The analytics pages of the dashboard's tabs, by index. */
export const DASHBOARD_PAGES = [
  pages.Dashboard_Overview,
  pages.Dashboard_Nestora,
  pages.Dashboard_Holdings,
  pages.Dashboard_Analytics,
];
