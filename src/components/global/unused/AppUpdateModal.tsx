/*
 * Shows a sheet that offers an app update in two steps, which one local flag tells apart. "Remind
 * me later" doesn't close the sheet: it sets the flag, which changes the description and replaces
 * the pair of buttons with an update button and a link that exits the app. Visibility and the
 * update itself belong to the parent, which is told through callbacks.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { AppUpdateIcon } from '#/icons';
import { exitApp } from '#/platform/hardwareBack';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { ClickableText } from '../buttons/ClickableText';
import { DualHorizontalButtons } from '../buttons/DualButtons';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';

const ids = testIds.appUpdateModal;

interface AppUpdateModalProps {
  /**
   * The component keeps no copy of this, so the parent has to set it to false to hide the sheet.
   */
  isVisible: boolean;
  /**
   * Called on a press of the backdrop and after a completed swipe.
   */
  onClose?: () => void;
  /**
   * Called by the update button of either step. Nothing here closes the sheet afterwards.
   */
  onUpdate?: () => void;
}

/** Offers an update of the app. A customer who declines is asked once more, and can then only close the app. */
export function AppUpdateModal({ isVisible, onClose, onUpdate }: AppUpdateModalProps) {
  const { t } = useTranslation();
  // Nothing sets this back to false. While the component stays mounted, a sheet that is opened
  // again shows the second step.
  const [hasDeclined, setHasDeclined] = useState(false);
  // Shared by both steps, so the update button keeps its label and key when the layout changes.
  const update = { label: t('common.update_now'), key: ids.app_update_now_btn };
  return (
    <SwipeableModal
      isVisible={isVisible}
      alignItems="flex-start"
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <Box alignSelf="center" {...testID(ids.app_update_img)}>
        <AppUpdateIcon />
      </Box>
      <Box
        backgroundColor="yellowBg"
        borderRadius="tag"
        paddingHorizontal="spacing8"
        paddingVertical="spacing4"
        marginTop="spacing16"
      >
        <Text variant="text12SB" color="baldGreen" {...testID(ids.app_update_title)}>
          {t('common.app_update')}
        </Text>
      </Box>
      <Text variant="text20B" marginTop="spacing12" {...testID(ids.app_update_content)}>
        {t('common.we_are_better_ever')}
      </Text>
      <Text
        variant="text14Medium"
        color="greyText"
        marginTop="spacing8"
        marginBottom="spacing24"
        {...testID(ids.app_update_desc)}
      >
        {t(hasDeclined ? 'common.update_desc' : 'common.app_update_desc')}
      </Text>
      {hasDeclined ? (
        <>
          <Button label={update.label} buttonKey={update.key} onPress={onUpdate} style={styles.button} />
          <ClickableText
            variant="text14SB"
            color="primaryColor"
            containerStyle={styles.exit}
            onPress={exitApp}
            {...testID(ids.app_exit)}
          >
            {t('common.exit_the_app')}
          </ClickableText>
        </>
      ) : (
        <DualHorizontalButtons
          leftButtonLabel={t('common.remind_me_later')}
          leftButtonKey={ids.app_reminder_btn}
          onPressLeftButton={() => setHasDeclined(true)}
          rightButtonLabel={update.label}
          rightButtonKey={update.key}
          onPressRightButton={onUpdate}
        />
      )}
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({ button: { width: '100%' }, exit: { alignSelf: 'center', marginTop: 16 } });
