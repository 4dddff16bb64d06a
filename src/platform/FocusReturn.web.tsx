import { useEffect } from 'react';
import { returnFocus } from './returnFocus';

/** The focused element, followed by those that the Tab key reaches next. */
function fromFocusOn() {
  const controls = [...document.querySelectorAll('a, button, input, textarea, [tabindex="0"]')];
  const index = controls.indexOf(document.activeElement!);
  return index < 0 ? [] : controls.slice(index);
}

/**
 * When the surrounding window closes, the focus returns to the element that opened it. If that is gone, like the button
 * of a deleted row, the next one gets the focus.
 */
export function FocusReturn() {
  useEffect(() => {
    const controls = fromFocusOn();
    const [opener] = controls;
    const order = opener?.getAttribute('tabindex');
    return () => {
      // When it returns the focus, react-native-web removes a button from the tab order.
      if (order === null) opener.removeAttribute('tabindex');
      returnFocus(controls);
    };
  }, []);
  return null;
}
