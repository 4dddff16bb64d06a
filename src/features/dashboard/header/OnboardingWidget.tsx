import { useTranslation } from 'react-i18next';
import { ActivityIndicator, TouchableOpacity } from 'react-native';
import { ProgressRing } from '#/components/charts/ProgressRing';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { NEW_TO_BANK } from '#/core/constants';
import { useStore } from '#/core/store';
import { widgetStyles } from './widgetStyles';

const ids = testIds.dashboardFlow;

interface OnboardingWidgetProps {
  /** The next step is about to open. */
  isLoading: boolean;
  onWidgetClick: () => void;
  /** From 0 to 1. */
  onboardingProgress: number;
}

/** The progress of opening an account, with a button to continue. */
export function OnboardingWidget({ isLoading, onWidgetClick, onboardingProgress }: OnboardingWidgetProps) {
  const { t } = useTranslation();
  const status = useStore(state => state.user?.appUserStatus);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isLoading}
      disabled={isLoading || status === NEW_TO_BANK}
      onPress={onWidgetClick}
      style={[widgetStyles.card, widgetStyles.row]}
      {...testID(ids.dashboard_flow_resume_onboarding_card)}
    >
      <Box flexShrink={1}>
        <Box style={widgetStyles.title}>
          <Text variant="text14SB" color="purple_900" {...testID(ids.dashboard_flow_resume_onboarding)}>
            {t('dashboard.resume_onboarding')}
          </Text>
          {isLoading ? (
            <ActivityIndicator aria-hidden size={scale(16)} color={colors.purple_900} />
          ) : (
            <ArrowRight width={scale(16)} height={scale(16)} strokeColor={colors.purple_900} />
          )}
        </Box>
        <Text
          variant="text12"
          color="darkGrayText"
          marginTop="spacing4"
          {...testID(ids.dashboard_flow_complete_onboarding_start_investing)}
        >
          {t('dashboard.complete_onboarding_start_investing')}
        </Text>
      </Box>
      <ProgressRing
        progress={onboardingProgress}
        size={scale(62)}
        startAngle={180}
        color={colors.purple_600}
        unfilledColor={colors.lightPinkBorder}
      >
        <Text variant="text12SB" color="purple_900">
          {Math.round(onboardingProgress * 100)}%
        </Text>
      </ProgressRing>
    </TouchableOpacity>
  );
}
