/*
 * Keeps a panel above the keyboard and gives its contents a theme of their own. The background is
 * drawn inside the override, so it follows the given theme and not the surrounding one.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/components/packages/Box';
import { Theme } from '#/components/packages/theme';
import { KeyboardStickyView } from '#/platform/keyboard';
import { getTestIdProps, TestID } from '../settings/testIds';
import { ThemeOverride } from './ThemeOverride';

interface BottomFloatProps {
  /**
   * When omitted, the default `Theme` applies even on a screen with another theme; pass the
   * current one to keep it.
   */
  theme?: Theme;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** An area at the bottom of a screen, which moves up with the keyboard. */
export function BottomFloat({
  theme = Theme,
  children,
  style,
  testId = TestID.bottomFloat,
}: BottomFloatProps) {
  // Used as an offset for the open keyboard alone. The panel adds no padding for this inset.
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardStickyView offset={{ opened: bottom }} {...getTestIdProps(testId)}>
      <ThemeOverride theme={theme}>
        <Box
          backgroundColor="SHADES.DEFAULT"
          style={style}
          {...getTestIdProps(`${testId}_${TestID.children}`)}
        >
          {children}
        </Box>
      </ThemeOverride>
    </KeyboardStickyView>
  );
}
