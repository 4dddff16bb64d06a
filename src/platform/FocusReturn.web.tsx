import { useEffect } from 'react';
import { returnFocus } from './returnFocus';

/** Once the window that it stands in has closed, what opened it has the keyboard's focus again. */
export function FocusReturn() {
  useEffect(() => {
    const opener = document.activeElement;
    return () => returnFocus(opener);
  }, []);
  return null;
}
