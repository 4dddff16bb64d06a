import { type RefObject, useEffect } from 'react';

/**
 * A browser moves the caret to the end when the app changes a field's text. This puts it back where it was, counted
 * from the end, as on a phone.
 */
export function useSteadyCaret(field: RefObject<unknown>) {
  useEffect(() => {
    const input = field.current as HTMLInputElement;
    let fromEnd: number | undefined;
    const note = () => {
      // Some fields, such as those for email addresses, don't give the caret's position.
      const { selectionStart, value } = input;
      fromEnd = selectionStart === null ? undefined : value.length - selectionStart;
    };
    // By now the app has set the field's text.
    const putBack = ({ target }: Event) => {
      if (target !== input || fromEnd === undefined) return;
      const caret = Math.max(0, input.value.length - fromEnd);
      input.setSelectionRange(caret, caret);
    };
    input.addEventListener('input', note);
    window.addEventListener('input', putBack);
    return () => {
      input.removeEventListener('input', note);
      window.removeEventListener('input', putBack);
    };
  }, [field]);
}
