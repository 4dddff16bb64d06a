/** Where the caret belongs after the app has changed what was typed: as far from the end as before. */
export function adjustCaret(text: string, typed: string, caret: number) {
  // The app moves the rupee sign of an amount to the front.
  const behind = typed.slice(caret).replace('₹', '');
  const place = Math.max(0, text.length - behind.length);
  // A comma that the app has inserted stays after the caret. Otherwise Backspace would delete it, and the app would
  // insert it again.
  return text[place - 1] === ',' && typed[caret - 1] !== ',' ? place - 1 : place;
}
