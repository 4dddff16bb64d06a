/*
 * Turns a marked-up translation into styled pieces and renders them in one of two layouts.
 * `parseTextToBoldAndLink` does the splitting and gives each piece its text, style and link
 * handler. `stylePropsOf` then makes a piece look the same in both layouts.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { pushOnce } from '#/core/navigation/navigation';
import { Box } from '../Box';
import { ClickableText } from '../buttons/ClickableText';
import { Text } from '../Text';
import testID from '../testID';
import { type MarkupOptions, parseTextToBoldAndLink, type TextPiece } from './markup';

interface ContinousTextWithBoldAndLinkProps extends MarkupOptions {
  /** A translated text with `<b>` and `<a>`. */
  textString?: string;
  /** True: the pieces are in a row that wraps. False: they flow as one paragraph. */
  isSingleLineForBoxView?: boolean;
  /**
   * Only used for the paragraph.
   */
  mainTextStyle?: StyleProp<TextStyle>;
  /**
   * Only used for the row.
   */
  customBoxStyle?: StyleProp<ViewStyle>;
}

/**
 * `as const` keeps the literal types, which the `variant` and `color` props need.
 */
const stylePropsOf = ({ bold, link, style }: TextPiece) =>
  ({
    variant: bold ? 'text12SB' : 'text12',
    color: link ? 'infoTextColor' : 'infoText',
    style,
  }) as const;

/** A text with bold parts and links. */
export function ContinousTextWithBoldAndLink({
  textString,
  isSingleLineForBoxView = true,
  mainTextStyle,
  customBoxStyle,
  ...options
}: ContinousTextWithBoldAndLinkProps) {
  const pieces = parseTextToBoldAndLink(textString, options);
  if (pieces.length === 0) return null;

  // In a row each piece is a box of its own: a long one moves to the next line as a whole, where a
  // paragraph would break between its words.
  if (isSingleLineForBoxView) {
    return (
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" style={customBoxStyle}>
        {pieces.map((piece, index) =>
          piece.link ? (
            <ClickableText key={index} {...stylePropsOf(piece)} {...piece.testId} onPress={piece.link}>
              {piece.text}
            </ClickableText>
          ) : (
            <Text key={index} {...stylePropsOf(piece)}>
              {piece.text}
            </Text>
          ),
        )}
      </Box>
    );
  }
  // The paragraph as a whole is found in tests by its plain text, without the markup. Links have
  // their own identifiers inside it.
  return (
    <Text
      variant="defaults"
      textAlign="center"
      style={mainTextStyle}
      {...testID(pieces.map(({ text }) => text).join(''))}
    >
      {pieces.map((piece, index) => (
        <Text key={index} {...stylePropsOf(piece)} {...piece.testId} onPress={piece.link || undefined}>
          {piece.text}
        </Text>
      ))}
    </Text>
  );
}

/** Opens a page of terms inside the app. */
export const commonOnPressTnC = (uri: string) =>
  pushOnce('web_view', { phoneNumberTermsAndConditions: true, uri });
