import { type ComponentRef, type RefObject, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import { adjustCaret } from './caret';

/**
 * Keeps the caret in place when the app changes what was typed, for example to capitals or with commas. Android would
 * only keep the caret's relative position in the text, and the next digit would land elsewhere. The field has to report
 * each change.
 */
export function useSteadyCaret(field: RefObject<ComponentRef<typeof TextInput> | null>, text: string) {
  const [change, setChange] = useState<TextInputChangeEvent['nativeEvent']>();
  const restoreCaret = useEffectEvent(({ text: typed, selection }: NonNullable<typeof change>) => {
    if (!selection || typed === text) return;
    const caret = adjustCaret(text, typed, selection.end);
    // The phone ignores this if the customer has typed on meanwhile, just as it ignores the new text.
    field.current?.setSelection(caret, caret);
  });
  // By now the field has sent its new text to the phone.
  useLayoutEffect(() => {
    if (change) restoreCaret(change);
  }, [change]);
  return (event: TextInputChangeEvent) => setChange(event.nativeEvent);
}
