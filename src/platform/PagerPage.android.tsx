import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagerPageProps } from './PagerPage';

/** How far a finger may move sideways while it presses something. */
const PRESS_DISTANCE = 10;

/**
 * Ends a press once it has become a swipe. Android's pager doesn't do this by itself, so the card under the finger would
 * open as well.
 */
export function PagerPage({ children }: PagerPageProps) {
  const startX = useRef(0);
  return (
    <View
      style={styles.page}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        startX.current = nativeEvent.pageX;
        return false;
      }}
      onMoveShouldSetResponderCapture={({ nativeEvent }) =>
        Math.abs(nativeEvent.pageX - startX.current) > PRESS_DISTANCE
      }
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
