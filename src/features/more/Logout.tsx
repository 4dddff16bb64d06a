import { useTranslation } from 'react-i18next';
import { StyleSheet, Text as Word } from 'react-native';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { LogoutIcon } from '#/icons';

const ids = testIds.LogoutScreenFlow;
const { cta, pages, channel } = analyticsKeys;

interface LogoutProps {
  isVisible: boolean;
  onClose: () => void;
  onPress: () => void;
  isLoading: boolean;
}

/** Asks the customer to confirm the logout. */
export function Logout({ isVisible, onClose, onPress, isLoading }: LogoutProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(isVisible ? pages.Logout : undefined, channel.More);

  const leave = () => {
    handleClickEvent(cta.Yes_logout);
    onPress();
  };
  const stay = () => {
    if (isLoading) return;
    handleClickEvent(cta.Stay);
    onClose();
  };
  return (
    <SwipeableModal isVisible={isVisible} alignItems="center" onBackdropPress={stay} onSwipeComplete={stay}>
      <LogoutIcon />
      <Text variant="text18SB" color="primaryText" textAlign="center" style={styles.question}>
        {t('common.are_you_sure_you_want_to_logout')}
      </Text>
      <Button
        size="large"
        label={<Word {...testID(ids.yes_logout_button_text)}>{t('auth.log_out')}</Word>}
        isLoading={isLoading}
        onPress={leave}
        buttonKey={ids.yes_logout_button}
        style={styles.yes}
      />
      <Button
        size="large"
        type="ternary"
        label={t('common.cancel')}
        disabled={isLoading}
        onPress={stay}
        buttonKey={ids.stay_logout_button}
        style={styles.no}
      />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: scale(20), marginBottom: scale(40) },
  yes: { width: '100%' },
  no: { marginVertical: spacing.spacing10 },
});
