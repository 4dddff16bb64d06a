import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isModalOpen } from '../../modals/useModalQueue';

/** How far a finger may move sideways while it presses something. */
const PRESS_DISTANCE = 10;

/**
 * Ends a press once it has become a swipe. Android's pager doesn't do this by itself, so the card under the finger would
 * open as well.
 */
export function PagerPage({ children }: { children: ReactNode }) {
  const startX = useRef(0);
  return (
    <View
      style={styles.page}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        startX.current = nativeEvent.pageX;
        return false;
      }}
      // The page also hears of touches in its sheets, where nothing can be swiped away.
      onMoveShouldSetResponderCapture={({ nativeEvent }) =>
        !isModalOpen() && Math.abs(nativeEvent.pageX - startX.current) > PRESS_DISTANCE
      }
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
