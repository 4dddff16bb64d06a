import { type RefObject, useEffect } from 'react';

/** A browser would move the caret to the end. It stays where it was, counted from the end, as on a phone. */
export function useSteadyCaret(field: RefObject<unknown>) {
  useEffect(() => {
    const input = field.current as HTMLInputElement;
    let fromEnd: number | undefined;
    const note = () => {
      // Some kinds of fields, such as those for email addresses, don't tell.
      const { selectionStart, value } = input;
      fromEnd = selectionStart === null ? undefined : value.length - selectionStart;
    };
    // By then the field has its text back, changed or as it was.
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
