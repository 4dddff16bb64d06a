import { screen, waitFor } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';

type Part = { props: ViewProps & { content?: string | null }; children: (Part | string)[] | null } | string;

/** All texts, with a "✓" in front of what is chosen. Charts have theirs in `content`. */
function read(part: Part): string {
  if (typeof part === 'string') return part;
  const { accessibilityState, content } = part.props;
  const isChosen = accessibilityState?.selected || accessibilityState?.checked;
  return `${isChosen ? '✓' : ''}${content ?? ''}${(part.children ?? []).map(read).join(' ')}`;
}

const DATE =
  /\d+( ?(st|nd|rd|th))?[- ](jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*,?[- ]\d{2,4}\b/gi;
const NUMBER = /[+-]?(₹?)(\d[\d,]*( ?\.\d+)?)( ?(L|Cr|st|nd|rd|th)\b)?/g;

/** What the customer reads. Dates and numbers depend on the day: each becomes "#", unless it is 0. */
const textShown = () =>
  [screen.toJSON()]
    .flat()
    .map(part => read(part as Part))
    .join(' ')
    // The icons are letters of a font.
    .replace(/[\uE000-\uF8FF\s]+/g, ' ')
    .replace(DATE, '#')
    .replace(NUMBER, (_, rupee, digits) => rupee + (/[1-9]/.test(digits) ? '#' : '0'))
    .replaceAll('✓ ', '✓');

/** Waits for texts on the screen. If one doesn't come, the error has everything that the screen shows. */
export async function expectTexts(texts: string[]) {
  for (const text of texts) await waitFor(() => expect(textShown()).toContain(text));
}
