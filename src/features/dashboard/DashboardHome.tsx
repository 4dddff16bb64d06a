import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/components/global/Box';
import { SafeArea } from '#/components/global/SafeArea';
import { TabViewContainer } from './TabViewContainer';

export function DashboardHome() {
  const { top } = useSafeAreaInsets();
  return (
    <SafeArea flex={1} backgroundColor="mainBackground" edges={['left', 'right']}>
      <TabViewContainer
        barStop={Math.max(top - 15, 0)}
        header={<Box height={400} backgroundColor="darkBlueBg" />}
      />
    </SafeArea>
  );
}
