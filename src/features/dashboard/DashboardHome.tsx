import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SafeArea } from '#/components/global/SafeArea';
import { getAccountID } from '#/core/account';
import { useOnNavigationFocus } from '#/core/navigation';
import { useStore } from '#/core/store';
import { CardRoom } from '#/features/landing/CardRoom';
import { useDashboardTmv } from '#/features/reporting/queries';
import { ScrollHeader } from './header/ScrollHeader';
import { SaidOnce } from './TabGate';
import { TabViewContainer } from './TabViewContainer';

export const DashboardHome = () => (
  <SafeArea flex={1} backgroundColor="mainBackground" edges={['left', 'right']}>
    <DashboardTabScreens />
  </SafeArea>
);

function DashboardTabScreens() {
  const { top } = useSafeAreaInsets();
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const { dashboardTmv, ...load } = useDashboardTmv(user?.id, accountId, true);
  useOnNavigationFocus(() => {
    load.refetch({ cancelRefetch: false });
  });

  return (
    <SaidOnce isSaid={load.isFailing}>
      <TabViewContainer
        header={<ScrollHeader dashboardTmv={dashboardTmv} load={load} />}
        footer={<CardRoom />}
        barStop={Math.max(top - 15, 0)}
      />
    </SaidOnce>
  );
}
