import { Platform, type TextStyle } from 'react-native';

/** Font families by weight, under the names that the font files are registered with. */
export const Fonts = {
  regular: 'Inter-Regular',
  medium: 'Inter-Medium',
  semiBold: 'Inter-SemiBold',
  bold: 'Inter-Bold',
  italic: 'Inter-Italic',
  berkshireSwashRegular: 'BerkshireSwash-Regular',
} as const;

const WEIGHTS = {
  regular: '400',
  medium: '500',
  semiBold: '600',
  bold: '700',
  italic: '400',
  berkshireSwashRegular: '400',
} as const;

// Our fonts don't contain Indian scripts. Phones choose a suitable font by themselves. Browsers need this list, because
// they might choose a font that has only some of the characters.
const INDIAN_FONTS = 'Tamil Devanagari Bengali Telugu Gujarati Kannada Malayalam Gurmukhi Oriya'
  .split(' ')
  .map(script => `Noto Sans ${script}`)
  .join();
/** Loaded with the page, for browsers without emojis. */
const EMOJIS = 'Emoji';

const FALLBACK = Platform.OS === 'web' ? `,${INDIAN_FONTS},${EMOJIS}` : '';

/** The style for a text in one of our fonts. The weight makes other scripts bold too, which use another font. */
export const font = (family: keyof typeof Fonts): Pick<TextStyle, 'fontFamily' | 'fontWeight'> => ({
  fontFamily: Fonts[family] + FALLBACK,
  fontWeight: WEIGHTS[family],
});
