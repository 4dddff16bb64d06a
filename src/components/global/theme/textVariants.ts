import { Platform, type TextStyle } from 'react-native';
import type { ColorName } from './colors';
import { Fonts } from './fonts';
import { scale } from './scale';

export type TextVariantStyle = Omit<TextStyle, 'color'> & { color?: ColorName };

// Our fonts hold no Indian scripts. Phones fall back on the right font, as bold as the one asked for. A browser must be
// told both: by itself it may take a font that has only some of a script's letters.
const INDIAN_FONTS = 'Tamil Devanagari Bengali Telugu Gujarati Kannada Malayalam Gurmukhi Oriya'
  .split(' ')
  .map(script => `Noto Sans ${script}`)
  .join();

const fallback = (family: keyof typeof Fonts): Pick<TextStyle, 'fontFamily' | 'fontWeight'> =>
  Platform.OS === 'web'
    ? { fontFamily: `${Fonts[family]},${INDIAN_FONTS}`, fontWeight: WEIGHTS[family] }
    : {};

const WEIGHTS = {
  regular: '400',
  medium: '500',
  semiBold: '600',
  bold: '700',
  italic: '400',
  berkshireSwashRegular: '400',
} as const;

const text = (
  family: keyof typeof Fonts,
  size: number,
  letterSpacing?: number,
  lineHeight?: number,
  more?: TextVariantStyle,
): TextVariantStyle => ({
  fontFamily: Fonts[family],
  ...fallback(family),
  fontSize: scale(size),
  ...(letterSpacing !== undefined && { letterSpacing: scale(letterSpacing) }),
  ...(lineHeight !== undefined && { lineHeight: scale(lineHeight) }),
  ...more,
});

/** Text styles by name: family, size, letter spacing, line height. */
export const textVariants = {
  defaults: {} as TextVariantStyle,
  header: text('regular', 34, undefined, undefined, { lineHeight: 42.5, color: 'primaryText' }),
  subheader: text('regular', 28, undefined, undefined, { lineHeight: 36, color: 'primaryText' }),
  buttonText: text('bold', 16, 2.4, 24, { textAlign: 'center', color: 'mainBackground' }),
  smallButtonText: text('semiBold', 10, 1.5, 15, { textAlign: 'center', color: 'mainBackground' }),
  subButtonText: text('regular', 12, 1.8, 18, { color: 'primaryText' }),
  heading: text('bold', 16, 2.4, 24, { color: 'primaryText' }),
  grayText: text('regular', 10, undefined, undefined, { color: 'greyText' }),
  primaryText: text('medium', 10, undefined, undefined, { color: 'primaryText' }),
  tenureText: text('medium', 10),
  text6: text('regular', 6, 0.12, 12),
  text8: text('regular', 8, 0.12, 12),
  text8M: text('medium', 8, 0.12, 12),
  text8SB: text('semiBold', 8),
  text8B: text('bold', 8, 0.12, 12),
  text10: text('regular', 10, 0.15, 15),
  text10N: text('regular', 10, undefined, 15),
  text10M: text('medium', 10, 0.15, 15),
  text10SB: text('semiBold', 10, 0.15, 15),
  text10B: text('bold', 10, 0.15, 15),
  text11: text('regular', 11, 0.15, 15),
  text11M: text('medium', 11, 0.15, 15),
  text11Medium: text('medium', 11, 0.15, 15),
  text11Bold: text('bold', 11, 0.15, 15),
  text12: text('regular', 12, 0.18, 18),
  text12N: text('regular', 12, undefined, 18),
  text12M: text('medium', 12, 0.18, 18),
  text12Medium: text('medium', 12, 0.18, 18),
  text12SB: text('semiBold', 12, 0.18, 18),
  text12SemiBold: text('semiBold', 12, 0.18, 18),
  text12Bold: text('bold', 12, 0.18, 18),
  text13: text('regular', 13, 0.2, 20),
  text13M: text('medium', 13, 0.2, 20),
  text13SB: text('semiBold', 13, 0.2, 20),
  text14: text('regular', 14, 0.2, 20),
  text14Italic: text('italic', 14, 0.2, 20, { fontStyle: 'italic' }),
  text14M: text('medium', 14, 0.21, 20),
  text14Medium: text('medium', 14, 0.21, 21),
  text14SB: text('semiBold', 14, 0.2, 20),
  text14SemiBold: text('semiBold', 14, 0.21, 21),
  text14Bold: text('bold', 14, 0.21, 21),
  text16: text('regular', 16, 0.24, 24),
  text16M: text('medium', 16, 0.24, 24),
  text16SB: text('semiBold', 16, 0.24, 24),
  text16SemiBold: text('semiBold', 16, 0.24, 24),
  text16Bold: text('bold', 16, 0.24, 24),
  text18: text('regular', 18, 0.27, 27),
  text18SB: text('semiBold', 18, 0.27, 27),
  text18SemiBold: text('semiBold', 18, 0.27, 27),
  text18B: text('bold', 18, 0.27, 27),
  text18Bold: text('bold', 18, 0.27, 27),
  text20: text('regular', 20, 0.3, 30),
  text20SB: text('semiBold', 20, 0.3, 30),
  text20B: text('bold', 20, 0.3, 30),
  text22B: text('bold', 22, 0.3, 33),
  text24SemiBold: text('semiBold', 24, 0.36, 36),
  text24Bold: text('bold', 24, 0.36, 32),
  text24SB: text('semiBold', 26, 0.36, 36),
  text24B: text('bold', 26, 0.36, 36),
  text24N: text('regular', 26, 0.36, 36),
  text26M: text('medium', 26, 0.39, 39),
  text26B: text('bold', 26, 0.39, 39),
  text28SB: text('semiBold', 28, 0.42, 42),
  text28B: text('bold', 28, 0.42, 42),
  text30: text('regular', 30, undefined, 45),
  text32: text('regular', 32, undefined, 48),
  text32SB: text('semiBold', 32, undefined, 48),
  text32B: text('bold', 32, undefined, 48),
  text32_Berkshire: text('berkshireSwashRegular', 32, undefined, 48),
  text42B: text('bold', 42, undefined, 48),
};

export type TextVariant = keyof typeof textVariants;
