import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';

/**
 * When the surrounding window closes, an iPhone returns the focus by itself. If a field had it, that would open the
 * keyboard again, over the rest of the form. So the field loses the focus when the window opens.
 */
export function FocusReturn() {
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return null;
}
