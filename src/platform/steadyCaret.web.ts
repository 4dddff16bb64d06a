import { type RefObject, useEffect } from 'react';
import { adjustCaret } from './caret';

/** A browser moves the caret to the end when the app changes a field's text. This puts it back, as on a phone. */
export function useSteadyCaret(field: RefObject<unknown>) {
  useEffect(() => {
    const input = field.current as HTMLInputElement;
    let typed = '';
    let caret: number | null = null;
    const rememberCaret = () => {
      typed = input.value;
      // Some fields, such as those for email addresses, don't reveal the caret's position.
      caret = input.selectionStart;
    };
    // By now the app has set the field's text.
    const restoreCaret = ({ target }: Event) => {
      if (target !== input || caret === null || input.value === typed) return;
      const position = adjustCaret(input.value, typed, caret);
      input.setSelectionRange(position, position);
    };
    input.addEventListener('input', rememberCaret);
    window.addEventListener('input', restoreCaret);
    return () => {
      input.removeEventListener('input', rememberCaret);
      window.removeEventListener('input', restoreCaret);
    };
  }, [field]);
}
