import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';

/** A browser would move the caret to the end. It stays where it was, counted from the end, as on a phone. */
export function useSteadyCaret(field: RefObject<unknown>, text: string) {
  const fromEnd = useRef<number>(undefined);

  useEffect(() => {
    const input = field.current as HTMLInputElement;
    const note = () => {
      // Some kinds of fields, such as those for email addresses, don't tell.
      const { selectionStart, value } = input;
      fromEnd.current = selectionStart === null ? undefined : value.length - selectionStart;
    };
    input.addEventListener('input', note);
    return () => input.removeEventListener('input', note);
  }, [field]);

  useLayoutEffect(() => {
    const input = field.current as HTMLInputElement;
    if (fromEnd.current === undefined || document.activeElement !== input) return;
    const caret = Math.max(0, text.length - fromEnd.current);
    input.setSelectionRange(caret, caret);
  }, [field, text]);
}
