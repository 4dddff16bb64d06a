import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { PushNotificationIcon } from '#/icons';
import { openNotificationSettings } from '#/platform/notificationSettings';
import { Box } from '../Box';
import testID from '../testID';
import { testIds } from '../testIds';
import { BottomModalWithDualButton } from './BottomModal';

const ids = testIds.commonKeys;
const { pages, cta } = analyticsKeys;

interface EnableNotificationModalProps {
  isVisible: boolean;
  /** Called with `false` whenever the sheet closes. */
  notificationPopupCallback: (isVisible: boolean) => void;
}

/** Asks a customer who refused notifications to switch them on, and opens the phone's settings for it. */
export function EnableNotificationModal({
  isVisible,
  notificationPopupCallback,
}: EnableNotificationModalProps) {
  const { t } = useTranslation();
  const close = () => notificationPopupCallback(false);
  const enable = () => {
    openNotificationSettings();
    close();
  };
  return (
    <BottomModalWithDualButton
      isVisible={isVisible}
      onClose={close}
      isVerticalButton
      headerIcon={
        <Box style={styles.icon} {...testID(ids.enable_notification_p_icon)}>
          <PushNotificationIcon />
        </Box>
      }
      title={t('common.notification_p_title')}
      titleKey={ids.enable_notification_p_title}
      description={t('common.notification_p_desc')}
      descriptionKey={ids.enable_notification_p_descprition}
      rightButtonLabel={t('common.notification_p_buttonText')}
      rightButtonKey={ids.enable_notification_p_btn}
      onPressRightButton={enable}
      leftButtonLabel={t('dashboard.do_it_later')}
      leftButtonKey={ids.enable_notification_p_sub_btn}
      onPressLeftButton={close}
      trackingPageName={pages.push_notification_popup_page}
      trackingRightButtonName={cta.push_notification_enable}
      trackingLeftButtonName={cta.push_notification_do_it_later}
    />
  );
}

export const styles = StyleSheet.create({ icon: { alignItems: 'center', marginBottom: 16 } });
