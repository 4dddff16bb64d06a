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

// Our fonts hold no Indian scripts. Phones fall back on the right font by themselves. A browser must be told: by itself it
// may take one that has only some of a script's letters.
const INDIAN_FONTS = 'Tamil Devanagari Bengali Telugu Gujarati Kannada Malayalam Gurmukhi Oriya'
  .split(' ')
  .map(script => `Noto Sans ${script}`)
  .join();
/** Comes with the page, for browsers without emojis. */
const EMOJIS = 'Emoji';

const FALLBACK = Platform.OS === 'web' ? `,${INDIAN_FONTS},${EMOJIS}` : '';

/** The style of a text in one of our fonts. By the weight the font of another script comes out as bold. */
export const font = (family: keyof typeof Fonts): Pick<TextStyle, 'fontFamily' | 'fontWeight'> => ({
  fontFamily: Fonts[family] + FALLBACK,
  fontWeight: WEIGHTS[family],
});
