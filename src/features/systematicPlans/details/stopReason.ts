import { trimSpaceContiningString } from '#/components/global/text/shaping';

const SHORTEST = 2;

/** Words of any language, without digits and signs. */
const WORDS = /^(?:[\p{L}\p{M}\s]|\u200c|\u200d)*$/u;

/** What the field holds after a keystroke: one that isn't allowed changes nothing. */
export function typedReason(before: string, typed: string) {
  const text = trimSpaceContiningString(typed);
  return WORDS.test(text) ? text : before;
}

export const isReason = (text: string) => text.trim().length >= SHORTEST;
