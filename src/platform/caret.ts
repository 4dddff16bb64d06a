/** Where the caret belongs after the app has changed what was typed: as far from the end as before. */
export function adjustCaret(text: string, typed: string, caret: number) {
  // The app moves the rupee sign of an amount to the front.
  const textAfterCaret = typed.slice(caret).replace('₹', '');
  const position = Math.max(0, text.length - textAfterCaret.length);
  // A comma that the app has inserted stays after the caret. Otherwise Backspace would delete it, and the app would
  // insert it again.
  return text[position - 1] === ',' && typed[caret - 1] !== ',' ? position - 1 : position;
}
