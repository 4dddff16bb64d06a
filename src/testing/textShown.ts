import { screen } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';

type Part = { props: ViewProps & { content?: string }; children: (Part | string)[] | null } | string;

/** All texts, with a "✓" in front of what is chosen. */
function read(part: Part): string {
  if (typeof part === 'string') return part;
  const { accessibilityState, content = '' } = part.props;
  const text = (part.children ?? []).map(read).join(' ');
  const isChosen = accessibilityState?.selected || accessibilityState?.checked;
  return `${isChosen ? '✓' : ''}${text.trim() ? text : content}`;
}

const DATE =
  /\d+( ?(st|nd|rd|th))?[- ](jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*,?[- ]\d{2,4}\b/gi;
const NUMBER = /[+-]?(₹?)(\d[\d,]*( ?\.\d+)?)( ?(L|Cr|st|nd|rd|th)\b)?/g;

/** What the customer reads. Dates and numbers depend on the day: each becomes "#", unless it is 0. */
export const textShown = () =>
  [screen.toJSON()]
    .flat()
    .map(part => read(part as Part))
    .join(' ')
    // The icons are letters of a font.
    .replace(/[\uE000-\uF8FF\s]+/g, ' ')
    .replace(DATE, '#')
    .replace(NUMBER, (_, rupee, digits) => rupee + (/[1-9]/.test(digits) ? '#' : '0'))
    .replaceAll('✓ ', '✓');
