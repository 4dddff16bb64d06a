import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Box } from '#/components/global/Box';
import { leaveApp, useBackButton } from '#/components/global/bars/useBackButton';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { AnniversaryGreeting } from './AnniversaryGreeting';
import { enterModule } from './enterModule';
import { HomeHeader } from './HomeHeader';
import { HomeSections } from './HomeSections';

const { pages, cta, channel } = analyticsKeys;

/** The Discover tab: what a customer or a guest could do next. */
export function HomeScreen() {
  const userId = useStore(state => state.user?.id);
  const isFocused = useIsFocused();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Discover, channel.Discover);
  useBackButton(leaveApp);
  // biome-ignore lint/correctness/useExhaustiveDependencies: Each customer starts afresh.
  useEffect(() => useStore.getState().setInvestmentRouteData(null), [userId]);

  const search = () => {
    handleClickEvent(cta.Search);
    enterModule('DIY');
    useStore.getState().setCurrentChannel(channel.Search_Mutual_Funds);
    pushOnce('diy_journey', { screen: 'filter' });
  };

  return (
    <Box flex={1} backgroundColor="mainBackground">
      <HomeHeader onPress={search} />
      <HomeSections />
      {isFocused && <AnniversaryGreeting />}
    </Box>
  );
}
