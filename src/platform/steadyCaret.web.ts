import { type RefObject, useEffect } from 'react';
import { adjustCaret } from './caret';

/** A browser moves the caret to the end when the app changes a field's text. This puts it back, as on a phone. */
export function useSteadyCaret(field: RefObject<unknown>) {
  useEffect(() => {
    const input = field.current as HTMLInputElement;
    let typed = '';
    let caret: number | null = null;
    const note = () => {
      typed = input.value;
      // Some fields, such as those for email addresses, don't reveal the caret's position.
      caret = input.selectionStart;
    };
    // By now the app has set the field's text.
    const putBack = ({ target }: Event) => {
      if (target !== input || caret === null || input.value === typed) return;
      const place = adjustCaret(input.value, typed, caret);
      input.setSelectionRange(place, place);
    };
    input.addEventListener('input', note);
    window.addEventListener('input', putBack);
    return () => {
      input.removeEventListener('input', note);
      window.removeEventListener('input', putBack);
    };
  }, [field]);
}
