import type { ReactNode } from 'react';
import type { StatusBarStyle } from 'react-native';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { ScreenStatusBar } from '../ScreenStatusBar';
import { Box } from './Box';
import { type ColorName, colorOf, useSdkTheme } from './theme';

export interface SafeFrameProps {
  children?: ReactNode;
  statusBarStyle?: StatusBarStyle;
  statusBarColor?: ColorName;
  bottomBarColor?: ColorName;
  backgroundColor?: ColorName;
}

interface OverlaidProps extends SafeFrameProps {
  /** Shown over the content. */
  overlay?: ReactNode;
}

/** Keeps a package's screen clear of the phone's edges, and colours them. */
export function SafeFrame({
  children,
  statusBarStyle = 'light-content',
  statusBarColor = 'NEUTRAL.900',
  bottomBarColor = 'SHADES.DEFAULT',
  backgroundColor = 'SHADES.DEFAULT',
  overlay,
}: OverlaidProps) {
  const { theme } = useSdkTheme();
  return (
    <>
      <ScreenStatusBar barStyle={statusBarStyle} />
      <SafeAreaView
        edges={['top']}
        style={{ backgroundColor: colorOf(theme, statusBarColor) }}
        testID="safeAreaTop"
      />
      <SafeAreaView
        edges={['bottom']}
        style={{ flex: 1, backgroundColor: colorOf(theme, bottomBarColor) }}
        testID="safeAreaBottom"
      >
        <Box flex={1} backgroundColor={backgroundColor} testID="safeAreaContainer">
          {children}
        </Box>
        {overlay}
      </SafeAreaView>
    </>
  );
}
