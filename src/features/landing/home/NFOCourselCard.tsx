import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { NFOBanner } from './art/cards';
import { TouchableComponent } from './TouchableComponent';

/** Leads to the new fund offers. */
export function NFOCourselCard({ sendBtnEventonCardPress }: { sendBtnEventonCardPress: () => void }) {
  const open = () => {
    useStore.getState().setCurrentChannel(analyticsKeys.channel.NFO);
    sendBtnEventonCardPress();
    pushOnce('diy_journey', { screen: 'nfo_tabs' });
  };
  return (
    <TouchableComponent onPress={open}>
      <NFOBanner {...testID(testIds.homeScreen.home_nfo_banner)} />
    </TouchableComponent>
  );
}
