import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { MAX_IPHONE_WIDTH } from './window';

interface PhoneFrameProps {
  children: ReactNode;
}

/**
 * Surrounds the whole app. Since iOS 27, an iPhone app can fill the screen of an iPad, or of an iPhone that unfolds.
 * Its pages would be so large there that hardly more than their headers fit. So they stay as narrow as on a phone.
 */
export const PhoneFrame = ({ children }: PhoneFrameProps) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    {Platform.OS === 'ios' ? <Column>{children}</Column> : children}
  </SafeAreaProvider>
);

function Column({ children }: PhoneFrameProps) {
  // An iPhone that unfolds has its clock and its camera at the side.
  const { left, right } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
      {/* Measures again: the pages needn't keep clear of the sides themselves. */}
      <SafeAreaProvider style={styles.column}>{children}</SafeAreaProvider>
    </View>
  );
}

/** The style for a modal, which has a window of its own: it puts the modal's content where the app's pages are. */
export function useFrameStyle() {
  const { x, width } = useSafeAreaFrame();
  return Platform.OS === 'ios' && { marginLeft: x, width };
}

const styles = StyleSheet.create({
  // On this grey, the phone's clock can be read in black and in white.
  screen: { flex: 1, alignItems: 'center', backgroundColor: '#707070' },
  column: { width: '100%', maxWidth: MAX_IPHONE_WIDTH, backgroundColor: 'white' },
});
