import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { consentToMaliciousApps } from '#/core/device/threats';
import { useStore } from '#/core/store';
import type { MaliciousApp } from '#/core/types';
import { HarmfulAppIcon } from '#/icons';
import { exitApp } from '#/platform/hardwareBack';
import { Image } from '#/platform/Image';
import { ScrollView } from '#/platform/lists';
import { readAppIcon } from '#/platform/threats';
import { useWarning } from './useWarning';

const ids = testIds.maliciousModalKey;

interface MaliciousModalProps {
  /** False once the customer has chosen to continue despite these apps, or if a later screen shows the warning. */
  canShow: boolean;
  setCanShow: (canShow: boolean) => void;
}

const clearApps = () => useStore.getState().setLookoutMaliciousAppData(null);

const closeApp = () => {
  clearApps();
  exitApp();
};

/** Lists harmful apps on the phone. The warning about an unsafe network comes first. */
export function MaliciousModal({ canShow, setCanShow }: MaliciousModalProps) {
  const { t } = useTranslation();
  const apps = useStore(state => state.lookoutMaliciousAppData);
  const mayProceed = useStore(state => state.appFirestoreConfigs?.appConfigs?.isMaliciousProceedEnabled);
  const isVisible = useWarning(Boolean(apps?.length));
  const proceed = () => {
    consentToMaliciousApps();
    setCanShow(false);
    // The sheet needs its list until it has closed.
    after(GLOBAL_TIMEOUT, clearApps);
  };
  return (
    <BottomModalWithDualButton
      isVisible={canShow && isVisible}
      showWhileLocked
      isVerticalButton
      headerIcon={
        <Box marginBottom="spacing16" {...testID(ids.maliciousModal_popup_icon)}>
          <HarmfulAppIcon />
        </Box>
      }
      title={t('malicious_modal.malicious_modal_title')}
      titleKey={ids.maliciousModal_title}
      body={
        <>
          <Text variant="text12" color="text_600" textAlign="center" {...testID(ids.maliciousModal_subtitle)}>
            {t('malicious_modal.malicious_modal_desc_1')}
          </Text>
          <Box
            backgroundColor="lightTertiaryOrange"
            borderRadius="radius12"
            marginTop="spacing16"
            padding="spacing16"
          >
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.apps}>
              {apps?.map((app, index) => (
                <FoundApp key={app.packageName} app={app} testIdKey={`${ids.malicious_app_find}-${index}`} />
              ))}
            </ScrollView>
          </Box>
        </>
      }
      topButtonVisible={Boolean(mayProceed)}
      rightButtonLabel={t('lookout_secuirty.proceed_anyway')}
      rightButtonKey={ids.maliciousModal_proceed_anyway_button}
      topButtonType="danger"
      onPressRightButton={proceed}
      leftButtonLabel={t('malicious_modal.malicious_close_app')}
      leftButtonKey={ids.maliciousModal_close_btn}
      bottomButtonType="primaryText"
      onPressLeftButton={closeApp}
    />
  );
}

function FoundApp({ app, testIdKey }: { app: MaliciousApp; testIdKey: string }) {
  const [icon, setIcon] = useState<string>();
  useEffect(() => {
    // If an app's icon can't be read, only its name is shown.
    readAppIcon(app.packageName).then(setIcon, () => {});
  }, [app.packageName]);
  return (
    <Box alignItems="center" gap={8} {...testID(testIdKey)}>
      {icon && <Image source={{ uri: icon }} style={styles.icon} />}
      <Text variant="text12SB" color="primaryText" textAlign="center" style={styles.name}>
        {app.appName}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  apps: { flexGrow: 1, justifyContent: 'center', gap: 12 },
  icon: { width: scale(52), height: scale(52) },
  name: { width: scale(94) },
});
