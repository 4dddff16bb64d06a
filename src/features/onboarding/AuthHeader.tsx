import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { FocusAwareStatusBar } from '#/components/global/bars/FocusAwareStatusBar';
import { useBackButton } from '#/components/global/bars/useBackButton';
import { ProgressBar } from '#/components/global/charts/ProgressBar';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { goBack, goHome } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { SignUpHeaderLogo } from '#/icons';
import { StepIndicator } from './shared/StepIndicator';
import { stepsAt } from './shared/steps';

interface AuthHeaderProps {
  showProgress?: boolean;
  /** How much of the sign-up is complete. */
  progressInPercent?: number;
  signUp?: boolean;
  /** True if the screen confirms an order. */
  transaction?: boolean;
  isMultipleAccount?: boolean;
  /** Replaces the header's default action for Back. */
  onBack?: () => void;
  /** Back does nothing. */
  disabled?: boolean;
  showSkip?: boolean;
  verticalSign?: boolean;
}

/** The header of all sign-up screens, with Back, the logo and the progress. */
export function AuthHeader({
  showProgress,
  progressInPercent = 10,
  signUp = false,
  transaction,
  isMultipleAccount = false,
  onBack,
  disabled,
  showSkip,
  verticalSign,
}: AuthHeaderProps) {
  const { t } = useTranslation();
  const forgotMpin = useStore(state => state.forgotMpin);

  const leave = () => {
    const { verifyingExistingUser, setVerifiyingExistingUser, fromReviewInvestment } = useStore.getState();
    if (onBack) return onBack();
    if (verifyingExistingUser) {
      setVerifiyingExistingUser(false);
      return goBack();
    }
    if (isMultipleAccount) return goHome();
    if (forgotMpin || fromReviewInvestment || !signUp || transaction) return goBack();
    goHome();
  };
  useBackButton(() => {
    if (!disabled) leave();
    return true;
  });

  // Customers who only set a new MPIN see no progress.
  const hasProgress = showProgress && !transaction && !(forgotMpin && progressInPercent <= 60);
  return (
    <FocusAwareStatusBar background="mainBackground">
      <Box flexDirection="row" alignItems="center" paddingHorizontal="spacing20" paddingTop="spacing12">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('otp_authentication.go_back')}
          disabled={disabled}
          hitSlop={14}
          onPress={leave}
          style={disabled && styles.disabled}
        >
          <FontIcon name="arrow-left" size={18} color={colors.primaryText} />
        </Pressable>
        <SignUpHeaderLogo width={scale(104)} height={scale(40)} style={styles.logo} />
        {showSkip && (
          <Box flexDirection="row" alignItems="center" gap={scale(12)} style={styles.skip}>
            {verticalSign && <Box width={1} height={scale(16)} backgroundColor="separatorColor" />}
            <Text variant="text14" color="primaryText">
              {t('common.skip')}
            </Text>
          </Box>
        )}
      </Box>
      {hasProgress ? (
        <Box paddingHorizontal="spacing20" paddingTop="spacing12">
          <Box flexDirection="row" justifyContent="space-between">
            {stepsAt(progressInPercent).map(step => (
              <StepIndicator key={step.count} {...step} label={t(step.label)} />
            ))}
          </Box>
          <ProgressBar progress={progressInPercent} inProgress={5} containerStyle={styles.progress} />
        </Box>
      ) : (
        <Box paddingTop="spacing15" />
      )}
    </FocusAwareStatusBar>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  logo: { marginHorizontal: scale(20) },
  skip: { marginLeft: 'auto' },
  progress: { marginVertical: scale(15) },
});
