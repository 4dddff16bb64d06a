import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { useStore } from '#/core/store';
import { UnsafeNetworkIcon } from '#/icons';
import { isIOS } from '#/platform/build';
import { openWifiSettings } from '#/platform/wifiSettings';
import { useWarning } from './useWarning';

const ids = testIds.dpscrUnsecureNetwordkKey;

/** Warns of an unsafe Wi-Fi network. It is part of the screens where customers sign in, sign up and order. */
export function DPSCUnsecureNetworkModal() {
  const { t } = useTranslation();
  const isUnsafe = useStore(state => state.lookoutNetworkData?.isSafe === false);
  const isVisible = useWarning(isUnsafe);
  const proceed = () => useStore.getState().setLookoutNetworkData(null);
  const change = () => {
    openWifiSettings();
    // On Android, the next network is scanned automatically, and a safe one removes the warning.
    if (isIOS) proceed();
  };
  return (
    <BottomModalWithDualButton
      isVisible={isVisible}
      showWhileLocked
      // It comes before anything that it warns about, such as typing a code.
      isUrgent={isUnsafe}
      isVerticalButton
      headerIcon={
        <Box marginBottom="spacing16" {...testID(ids.dpscrUnsecureNetwordk_popup_icon)}>
          <UnsafeNetworkIcon />
        </Box>
      }
      title={t('lookout_secuirty.unsecured_wifi_alert_title')}
      titleKey={ids.dpscrUnsecureNetwordk_popup_title}
      body={
        <Text
          variant="text14"
          color="graySubtitle"
          textAlign="center"
          {...testID(ids.dpscrUnsecureNetwordk_popup_description)}
        >
          {t('lookout_secuirty.unsecured_wifi_msg')}
        </Text>
      }
      rightButtonLabel={t('lookout_secuirty.change_wifi_network_btn')}
      rightButtonKey={ids.dpscrUnsecureNetwordk_popup_change_wifi_button}
      onPressRightButton={change}
      leftButtonLabel={t('lookout_secuirty.proceed_anyway')}
      leftButtonKey={ids.dpscrUnsecureNetwordk_popup_proceed_anyway_button}
      onPressLeftButton={proceed}
    />
  );
}
