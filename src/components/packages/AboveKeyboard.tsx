import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useKeyboardRise } from '#/platform/keyboardRise';

/** A sheet's content, which moves up with the keyboard. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { rise, ...measureProps } = useKeyboardRise();
  const raisedStyle = useAnimatedStyle(() => ({ transform: [{ translateY: rise.value }] }));
  return (
    <Animated.View {...measureProps} style={[styles.shrinking, raisedStyle]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } });
