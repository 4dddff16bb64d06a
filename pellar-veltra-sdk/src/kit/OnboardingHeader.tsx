import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { Theme, useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../settings/testIds';
import { renderIcon } from './renderIcon';
import { ThemeOverride } from './ThemeOverride';

interface OnboardingHeaderProps {
  theme?: Theme;
  title?: string;
  /** Called instead of going one screen back. */
  onBack?: () => void;
  /** Disables the Back button. */
  disabled?: boolean;
  testId?: string;
}

/** The header of a screen. */
export function OnboardingHeader({
  theme = Theme,
  title,
  onBack,
  disabled,
  testId = TestID.appBar,
}: OnboardingHeaderProps) {
  const navigation = useNavigation();
  const { scale } = useSdkTheme();
  const back = () => {
    if (onBack) onBack();
    else if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <ThemeOverride theme={theme}>
      <Box flexDirection="row" alignItems="center" backgroundColor="NEUTRAL.900" {...getTestIdProps(testId)}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          disabled={disabled}
          onPress={back}
          style={{ paddingLeft: scale(20), paddingVertical: scale(16), opacity: disabled ? 0.4 : 1 }}
          {...getTestIdProps(`${testId}_back`)}
        >
          {renderIcon(theme.dark, 'ArrowBack', { color: theme.colors.SHADES.DEFAULT })}
        </Pressable>
        <Box flex={1} paddingHorizontal={20}>
          <Text
            accessibilityRole="header"
            font="semibold"
            size="h6"
            color="SHADES.DEFAULT"
            {...getTestIdProps(`${testId}_text`)}
          >
            {title}
          </Text>
        </Box>
      </Box>
    </ThemeOverride>
  );
}
