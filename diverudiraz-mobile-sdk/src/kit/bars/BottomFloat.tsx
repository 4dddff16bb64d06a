import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/components/packages/Box';
import { KeyboardStickyView } from '#/platform/keyboard';

/** An area at the bottom of a screen, which moves up with the keyboard. */
export function BottomFloat({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardStickyView offset={{ opened: bottom }} style={styles.float}>
      <Box backgroundColor="SHADES.DEFAULT" style={style}>
        {children}
      </Box>
    </KeyboardStickyView>
  );
}

const styles = StyleSheet.create({
  float: { position: 'absolute', right: 0, bottom: 0, left: 0, zIndex: 99 },
});
