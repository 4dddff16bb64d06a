import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { SafeArea } from '../SafeArea';
import type { ColorName } from '../theme/colors';
import { defaultTheme } from '../theme/theme';

interface FocusAwareStatusBarProps {
  background: ColorName;
  hideStatusBar?: boolean;
  barStyle?: StatusBarStyle;
  children?: ReactNode;
}

/** Colours the status bar for its screen, and only while that screen is in front. */
export function FocusAwareStatusBar({
  background,
  hideStatusBar = false,
  barStyle = defaultTheme.statusBarStyle[background] ?? 'dark-content',
  children,
}: FocusAwareStatusBarProps) {
  const isFocused = useIsFocused();
  if (isFocused && hideStatusBar) {
    return (
      <>
        <StatusBar hidden barStyle={barStyle} />
        {children}
      </>
    );
  }
  return (
    <SafeArea edges={['top']} width="100%" backgroundColor={background}>
      {isFocused && <StatusBar hidden={false} barStyle={barStyle} />}
      {children}
    </SafeArea>
  );
}
