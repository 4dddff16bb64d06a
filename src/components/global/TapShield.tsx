import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { after } from '#/core/clock';

/** The longest time between the two taps of a double tap, in milliseconds. */
const DOUBLE_TAP = 300;

/**
 * Lies for a moment over what has just come, or moved: the second tap of a double tap must not press what stands under
 * the finger now. A new `key` brings it back.
 */
export function TapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => after(DOUBLE_TAP, () => setIsUp(false)), []);
  // A phone leaves out a view that shows nothing, unless it is told not to.
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
