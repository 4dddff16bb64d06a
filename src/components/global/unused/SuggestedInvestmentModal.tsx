/*
 * Shows a sheet with two expected returns, each as a slider beside a fixed share, and a button
 * that closes it. The texts come from the translations and the shares are written into the code,
 * so nothing is calculated here. The component has no state of its own: visibility belongs to the
 * parent.
 */
import Slider from '@react-native-community/slider';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { Separator } from '../layout/separators';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { borderRadii, spacing } from '../theme/spacing';

interface SuggestedInvestmentModalProps {
  isVisible: boolean;
  /**
   * Called by the button alone. The sheet gets no handler for the backdrop or a swipe from here,
   * unlike a sheet that passes `onBackdropPress`.
   */
  onClose: () => void;
}

/** Says which returns a suggestion is based on. The sliders move, but change nothing. */
export function SuggestedInvestmentModal({ isVisible, onClose }: SuggestedInvestmentModalProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} alignItems="flex-start">
      <Text accessibilityRole="header" variant="text18SB">
        {t('common.suggested_investment')}
      </Text>
      <Text variant="text12" color="greyText" marginTop="spacing8">
        {t('common.calculator_uses_the_standard_estimate')}
      </Text>
      <ExpectedReturn label={t('common.equity_expected_returns')} share="50%" />
      <ExpectedReturn label={t('common.debt_and_gold_expected_returns')} share="30%" />
      <Separator marginVertical="spacing20" />
      <Text variant="text14">{t('common.suggested_sip')}</Text>
      <Button label={t('common.update')} onPress={onClose} style={styles.button} />
    </SwipeableModal>
  );
}

/**
 * `share` is finished text with its per cent sign. The slider starts at 50 whatever the share is,
 * and has no change handler, so "30%" stays beside it wherever the thumb goes.
 */
const ExpectedReturn = ({ label, share }: { label: string; share: string }) => (
  <Box width="100%" marginTop="spacing20">
    <Text variant="text14">{label}</Text>
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" marginTop="spacing8">
      <Slider
        style={styles.slider}
        minimumValue={0}
        maximumValue={100}
        value={50}
        minimumTrackTintColor={colors.primaryColor}
        thumbTintColor={colors.primaryColor}
        maximumTrackTintColor={colors.loginBg}
      />
      <Text variant="text14" style={styles.share}>
        {share}
      </Text>
    </Box>
  </Box>
);

/**
 * A plain style sheet doesn't resolve theme names as the props of Box do, so the spacings, radius
 * and colour are read from the tables. The slider takes 75% of the row and leaves the rest to the
 * share.
 */
const styles = StyleSheet.create({
  slider: { width: '75%' },
  share: {
    paddingVertical: spacing.spacing6,
    paddingHorizontal: spacing.spacing12,
    borderWidth: 1,
    borderColor: colors.inactiveBorder,
    borderRadius: borderRadii.radius8,
  },
  button: { width: '100%', marginTop: 24 },
});
