import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { FocusAwareStatusBar } from '#/components/global/bars/FocusAwareStatusBar';
import { PageNavBarIconButton } from '#/components/global/bars/PageNavBar';
import { ProgressBar } from '#/components/global/charts/ProgressBar';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import { goBack } from '#/core/navigation/navigation';
import { HelpIcon } from './HelpIcon';

interface AuthHeaderProps {
  showProgress?: boolean;
  progressInPercent?: number;
  showFAQ?: boolean;
  verticalSign?: boolean;
  showSkip?: boolean;
}

/** The plain header of the samples. The phone's Back works as usual. */
export function AuthHeader({
  showProgress,
  progressInPercent,
  showFAQ,
  verticalSign,
  showSkip,
}: AuthHeaderProps) {
  const { t } = useTranslation();
  return (
    <FocusAwareStatusBar background="mainBackground">
      <Box flexDirection="row" alignItems="center" minHeight={60} paddingHorizontal="spacing16" gap={12}>
        <Box flex={1} alignItems="flex-start">
          <PageNavBarIconButton icon="arrow-left" onPress={goBack} />
        </Box>
        {showFAQ && <HelpIcon />}
        {verticalSign && <Box width={1} height={scale(16)} backgroundColor="separatorColor" />}
        {showSkip && (
          <Text variant="text14" color="primaryText">
            {t('common.skip')}
          </Text>
        )}
      </Box>
      {showProgress && <ProgressBar progress={progressInPercent || 10} />}
    </FocusAwareStatusBar>
  );
}
