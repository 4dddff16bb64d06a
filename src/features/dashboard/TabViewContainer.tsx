import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TabViewBar } from '#/components/global/bars/TabViewBar';
import { SectionErrorBoundaries } from '#/components/global/layout/SectionErrorBoundaries';
import { trackPageLoadEvent, useGetAnalyticsData } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { useWindowSize } from '#/platform/window';
import { CollapsibleTabs, type CollapsibleTabsProps } from './CollapsibleTabs';
import { OverView } from './overview/OverView';
import { DASHBOARD_PAGES } from './pages';
import { AnalyticsTab } from './tabs/AnalyticsTab';
import { GoalsTab } from './tabs/GoalsTab';
import { HoldingsTab } from './tabs/HoldingsTab';

const TABS = [
  { key: 'overview', title: 'fund_details.overview', Page: OverView },
  { key: 'goals', title: 'fund_details.goals', Page: GoalsTab },
  { key: 'holdings', title: 'fund_details.holdings', Page: HoldingsTab },
  { key: 'analytics', title: 'fund_details.analytics', Page: AnalyticsTab },
] as const;

/** The dashboard's index among the landing's tabs. */
const DASHBOARD = 1;

type TabViewContainerProps = Pick<
  CollapsibleTabsProps<never>,
  'header' | 'darkHeight' | 'footer' | 'stickyTop'
>;

/** The dashboard's tabs. Other screens open one by setting `tabInitialValue`. The store holds the current one. */
export function TabViewContainer(props: TabViewContainerProps) {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  const adobeObj = useGetAnalyticsData();
  const tabInitialValue = useStore(state => state.tabInitialValue);
  const currentBottomTabIndex = useStore(state => state.currentBottomTabIndex);
  const [index, setIndex] = useState(tabInitialValue);

  // An effect would be too late: the visit would first count for the previous tab.
  if (tabInitialValue && tabInitialValue !== index) setIndex(tabInitialValue);
  useEffect(() => {
    if (tabInitialValue) useStore.getState().setTabInitialValue(0);
  }, [tabInitialValue]);

  useEffect(() => {
    if (currentBottomTabIndex !== DASHBOARD) useStore.getState().setCurrentDashboardTabIndex(0);
  }, [currentBottomTabIndex]);

  useOnNavigationFocus(() => {
    trackPageLoadEvent(DASHBOARD_PAGES[index], { channel: analyticsKeys.channel.Dashboard, adobeObj });
    useStore.getState().setCurrentDashboardTabIndex(index);
  }, index);

  const routes = TABS.map(tab => ({ ...tab, title: t(tab.title) }));
  return (
    <CollapsibleTabs
      {...props}
      routes={routes}
      index={index}
      onIndexChange={setIndex}
      renderPage={({ Page }) => (
        <SectionErrorBoundaries>
          <Page onIndexChange={setIndex} />
        </SectionErrorBoundaries>
      )}
      renderTabBar={bar => (
        <TabViewBar
          {...bar}
          // With labels as long as in Tamil, the bar has to scroll. It measures its tabs only once, so new labels need
          // a new bar.
          key={routes.map(({ title }) => title).join()}
          scrollEnabled
          tabStyle={{ width: 'auto', minWidth: width / TABS.length }}
        />
      )}
    />
  );
}
