import { trimSpaceContiningString } from '#/components/global/text/strings';

const MIN_LENGTH = 2;

/** Letters of any script and spaces, but no digits or punctuation. */
const LETTERS = /^(?:[\p{L}\p{M}\s]|\u200c|\u200d)*$/u;

/** The value of the field after a key press. Other characters aren't accepted. */
export function typedReason(before: string, typed: string) {
  const text = trimSpaceContiningString(typed);
  return LETTERS.test(text) ? text : before;
}

export const isReason = (text: string) => text.trim().length >= MIN_LENGTH;
