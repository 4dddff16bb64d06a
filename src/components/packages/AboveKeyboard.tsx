import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useKeyboardRise } from '#/platform/keyboardRise';

/** A sheet's content, which moves up with the keyboard. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { rise, ...measuring } = useKeyboardRise();
  const raised = useAnimatedStyle(() => ({ transform: [{ translateY: rise.value }] }));
  return (
    <Animated.View {...measuring} style={[styles.shrinking, raised]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } });
