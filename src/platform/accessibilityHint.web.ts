import { type RefObject, useEffect } from 'react';

/** Makes a browser read out a control's `accessibilityHint`, which it doesn't support by itself. */
export function useAccessibilityHint(control: RefObject<unknown>, hint?: string) {
  useEffect(() => {
    const element = control.current as HTMLElement;
    if (hint) element.setAttribute('aria-description', hint);
    else element.removeAttribute('aria-description');
  }, [control, hint]);
}
