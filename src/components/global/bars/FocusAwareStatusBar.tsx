import type { ReactNode } from 'react';
import type { StatusBarStyle } from 'react-native';
import { useIsScreenFocused } from '#/core/navigation/useIsScreenFocused';
import { ScreenStatusBar } from '../../ScreenStatusBar';
import { SafeArea } from '../layout/SafeArea';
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
  const isInFront = useIsScreenFocused();
  const statusBar = <ScreenStatusBar hidden={hideStatusBar} barStyle={barStyle} />;
  if (isInFront && hideStatusBar) {
    return (
      <>
        {statusBar}
        {children}
      </>
    );
  }
  return (
    <SafeArea edges={['top']} width="100%" backgroundColor={background}>
      {statusBar}
      {children}
    </SafeArea>
  );
}
