import { useEffect } from 'react';
import { returnFocus } from './returnFocus';

/** What has the focus, and after it what the keyboard reaches next. */
function fromFocusOn() {
  const controls = [...document.querySelectorAll('a, button, input, textarea, [tabindex="0"]')];
  const place = controls.indexOf(document.activeElement!);
  return place < 0 ? [] : controls.slice(place);
}

/**
 * Once the window that it stands in has closed, what opened it has the keyboard's focus again; if that is gone, like the
 * button of a deleted row, what came after it.
 */
export function FocusReturn() {
  useEffect(() => {
    const controls = fromFocusOn();
    return () => returnFocus(controls);
  }, []);
  return null;
}
