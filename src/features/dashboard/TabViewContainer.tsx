import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { Box } from '#/components/global/Box';
import { TabViewBar } from '#/components/global/TabViewBar';
import { useStore } from '#/core/store';
import { CollapsibleTabs } from './CollapsibleTabs';
import { AnalyticsTab } from './tabs/AnalyticsTab';
import { GoalsTab } from './tabs/GoalsTab';
import { HoldingsTab } from './tabs/HoldingsTab';

const OverView = () => <Box height={900} />;

const TABS = [
  { key: 'overview', title: 'fund_details.overview', Page: OverView },
  { key: 'goals', title: 'fund_details.goals', Page: GoalsTab },
  { key: 'holdings', title: 'fund_details.holdings', Page: HoldingsTab },
  { key: 'analytics', title: 'fund_details.analytics', Page: AnalyticsTab },
] as const;

interface TabViewContainerProps {
  header: ReactNode;
  barStop: number;
}

/** The dashboard's four tabs. */
export function TabViewContainer(props: TabViewContainerProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const tabInitialValue = useStore(state => state.tabInitialValue);
  const [index, setIndex] = useState(tabInitialValue);

  useEffect(() => {
    if (!tabInitialValue) return;
    setIndex(tabInitialValue);
    useStore.getState().setTabInitialValue(0);
  }, [tabInitialValue]);

  return (
    <CollapsibleTabs
      routes={TABS.map(tab => ({ ...tab, title: t(tab.title) }))}
      index={index}
      onIndexChange={setIndex}
      renderPage={({ Page }) => <Page />}
      renderTabBar={bar => (
        <TabViewBar {...bar} scrollEnabled tabStyle={{ width: 'auto', minWidth: width / TABS.length }} />
      )}
      {...props}
    />
  );
}
