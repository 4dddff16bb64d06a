import { useDeferredValue, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';
import { allTab, externalTab, plenviaTab, xkaTab } from '#/bank/portfolio/sources';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { TabPages } from '#/components/global/bars/TabPages';
import { TabViewBar, useTabPosition } from '#/components/global/bars/TabViewBar';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { useHasElapsed } from '#/components/global/useHasElapsed';
import { useHasBeen } from '#/core/hooks/useHasBeen';
import { useParams } from '#/core/navigation/navigation';
import { ThreatWarnings } from '#/features/threats/ThreatWarnings';
import { useWindowSize } from '#/platform/window';
import { useHoldingsOverview } from '../queries';
import { SegregatedHoldingsTab } from './SegregatedHoldingsTab';
import { SourceLabel } from './SourceLabel';

/** The customer's mutual funds, with a tab for each place where they are held. */
export function MutualFundHoldings() {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  const { taxAssetId } = useParams<'dashboard_holdings', 'mutual_fund_holdings'>();
  const [shownKey, setShownKey] = useState(allTab.key);

  const xka = useHoldingsOverview(xkaTab.filter);
  const sources = [
    { ...allTab, overview: useHoldingsOverview(allTab.filter) },
    { ...plenviaTab, overview: useHoldingsOverview(plenviaTab.filter) },
    { ...xkaTab, overview: xka },
    { ...externalTab, overview: useHoldingsOverview(externalTab.filter) },
  ];
  // If one place fails to load, the others don't wait for its retries. Nor do they if it takes too long.
  const isLate = useHasElapsed(10_000);
  const isHeaderLoaded = useHasBeen(
    isLate || sources.every(({ overview }) => overview.rows || overview.isFailing),
  );

  // The visible tab is rendered first. The others follow in the background, without delaying touches.
  const areOthersDue = useDeferredValue(isHeaderLoaded);
  // The tab bar reacts to the touch first, too.
  const frontKey = useDeferredValue(shownKey);

  // A tab stays even when its last holding is gone: the customer may be looking at it.
  const hasXka = useHasBeen(Boolean(xka.rows?.length));

  const routes = sources.filter(({ key }) => key !== xkaTab.key || hasXka);
  const labels = routes.map(route => [
    route.key,
    {
      label: ({ focused }: { focused: boolean }) => (
        <SourceLabel
          source={route}
          totals={isHeaderLoaded ? route.overview.rows?.[0] : undefined}
          isLoaded={isHeaderLoaded}
          isFocused={focused}
          isSeen={focused === (route.key === shownKey)}
        />
      ),
    },
  ]);
  const index = routes.findIndex(({ key }) => key === shownKey);
  const navigationState = { index, routes };
  return (
    <ScreenFrame isList hasOwnFooters header={<PageHeader title={t('dashboard.mutual_fund_holdings')} />}>
      <TabViewBar
        navigationState={navigationState}
        position={useTabPosition(index)}
        layout={{ width, height: 0 }}
        jumpTo={key => setShownKey(key as typeof shownKey)}
        scrollEnabled
        tabStyle={{ width: 'auto', minWidth: width / 3, opacity: isHeaderLoaded ? 1 : 0.5 }}
        options={Object.fromEntries(labels)}
      />
      <TabPages
        // On an iPhone, react-native-pager-view 9 may crash when a page is added (its issue 1146). So a new pager takes
        // its place. The tab bar isn't part of it: otherwise a tap on a tab at that moment would be lost.
        key={Platform.OS === 'ios' ? routes.length : undefined}
        renderTabBar={() => null}
        // While it slides to a page, a tap on the tab that it comes from would be undone.
        animationEnabled={false}
        navigationState={navigationState}
        onIndexChange={next => setShownKey(routes[next].key)}
        renderScene={({ route }) =>
          (areOthersDue || route.key === frontKey) && (
            <SegregatedHoldingsTab
              source={route}
              taxAssetId={taxAssetId}
              isHeaderLoaded={isHeaderLoaded}
              isInFront={route.key === frontKey}
            />
          )
        }
      />
      <ThreatWarnings />
    </ScreenFrame>
  );
}
