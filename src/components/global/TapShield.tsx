import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { after } from '#/core/clock';

/** The longest time between the two taps of a double tap, in milliseconds. */
export const DOUBLE_TAP = 300;

/**
 * Blocks touches for a moment over something that has just appeared or moved. Otherwise the second tap of a double tap
 * would press whatever is under the finger now. A new `key` starts it again.
 */
export function TapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => after(DOUBLE_TAP, () => setIsUp(false)), []);
  // By default, React Native leaves out views that draw nothing (view flattening).
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
