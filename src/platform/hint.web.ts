import { type RefObject, useEffect } from 'react';

/** Has a browser tell the `accessibilityHint` of a control, which it doesn't know. */
export function useHint(control: RefObject<unknown>, hint?: string) {
  useEffect(() => {
    const element = control.current as HTMLElement;
    if (hint) element.setAttribute('aria-description', hint);
    else element.removeAttribute('aria-description');
  }, [control, hint]);
}
