import type { TextStyle } from 'react-native';
import { openExternalUrl } from '#/core/navigation/openLink';
import { boldOrLinkTagWithHrefRegxInString } from '#/core/validation/patterns';
import testID from '../testID';

export interface TextPiece {
  text: string;
  bold: boolean;
  /** The press handler of a link. False for other pieces. */
  link: false | (() => void);
  testId?: object;
  style?: TextStyle;
}

export interface MarkupOptions {
  boldTextStyle?: TextStyle;
  linkTextStyle?: TextStyle;
  normalTextStyle?: TextStyle;
  /** The links' test identifiers, in their order. */
  linkTestIdKeys?: string[];
  /** Handles a press on a link. By default, the link's URL opens. */
  onLinkPress?: (target: string, index: number) => void;
}

/** The text for screen readers. */
export const withoutTags = (text: string) => text.replace(/<[^>]*>/g, '');

/** Splits a text with `<b>` and `<a>` into pieces. Other tags stay in the text as they are. */
export function parseTextToBoldAndLink(text: string | undefined, options: MarkupOptions = {}): TextPiece[] {
  const {
    boldTextStyle,
    linkTextStyle,
    normalTextStyle,
    linkTestIdKeys = [],
    onLinkPress = target => openExternalUrl(target),
  } = options;
  const pieces: TextPiece[] = [];
  const addPlainText = (part: string) => {
    if (part) pieces.push({ text: part, bold: false, link: false, style: normalTextStyle });
  };
  let position = 0;
  let linkCount = 0;
  for (const tag of (text ?? '').matchAll(boldOrLinkTagWithHrefRegxInString)) {
    const [whole, , bold, target, link] = tag;
    addPlainText((text ?? '').slice(position, tag.index));
    position = tag.index + whole.length;
    if (bold) pieces.push({ text: bold, bold: true, link: false, style: boldTextStyle });
    else if (link) {
      const index = linkCount++;
      pieces.push({
        text: link,
        bold: true,
        link: () => onLinkPress(target || link, index),
        testId: testID(linkTestIdKeys[index] ?? link),
        style: linkTextStyle,
      });
    }
  }
  addPlainText((text ?? '').slice(position));
  return pieces;
}
