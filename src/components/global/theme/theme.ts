/*
 * Joins the colours, spacings, radii and text variants into one constant theme, and adds card
 * variants, status bar styles and colour lists. Some of the lists are repeated once, while the
 * module loads, so that a caller can index them by position without a modulo.
 */
import type { ColorName } from './colors';
import { colors } from './colors';
import { borderRadii, spacing } from './spacing';
import { textVariants } from './textVariants';

/** Repeats `values` often enough that every index below 100 exists. */
export function getRepeatedArray<T>(values: T[], copies = 0): T[] {
  // Without `copies`, the count follows from the length: 7 values give ceil(14.29) = 15 copies,
  // thus 105 entries. The list must not be empty then, as 100 / 0 is no possible array length.
  const count = Math.ceil(copies || 100 / values.length);
  return Array.from({ length: count }, () => values).flat();
}

/**
 * The spacings, radius and colour are names of theme entries, not sizes. Both card variants spread
 * this object, so a change here reaches both.
 */
const card = {
  padding: 'cardSpacingRegular',
  marginVertical: 'spacing8',
  borderRadius: 'cardBorderRadius',
  backgroundColor: 'mainBackground',
} as const;

/** The app's only theme. */
export const defaultTheme = {
  colors,
  spacing,
  borderRadii,
  breakpoints: { phone: 0, tablet: 768 },
  /** The colour of the status bar's text, by the page's background. */
  statusBarStyle: {
    mainBackground: 'dark-content',
    loginBg: 'dark-content',
    transparent: 'dark-content',
    splashBg: 'light-content',
    primaryColorDark: 'light-content',
    primaryHeaderBg: 'light-content',
  } as { [background in ColorName]?: 'dark-content' | 'light-content' },
  textVariants,
  colorArrays: {
    chartColors: getRepeatedArray([
      '#7454F2',
      '#4BB3F6',
      '#FEC93B',
      '#F06338',
      '#A2F3C9',
      '#EAB8A0',
      '#D072D6',
    ]),
    dematColorBar: getRepeatedArray(['#4BB3F6', '#FEC93B', '#F06338']),
    nameInitialsColors: getRepeatedArray([
      '#AB47BC',
      '#00875F',
      '#BB6A58',
      '#7454F2',
      '#F99F35',
      '#4BB3F6',
      '#E22853',
      '#1C3FCA',
    ]),
    cardGradientColors: ['#4F6FDF', '#1B317C'],
    nestoraGradientColors: ['#080326', '#0E346B'],
    nameInitialsBgColors: ['#A3BAF9', '#CDBBFD', '#F8BAF2'],
    nameInitialsTextColors: ['#1C3FCA', '#583DD0', '#8933A1'],
    dashboardHoldingTypeGradientColors: ['#122D5F', '#243761'],
    birthdayModalGradientColors: ['#A21450', '#6C0745'],
  },
  cardVariants: {
    defaults: card,
    regularBordered: { ...card, borderColor: 'grayBorder', borderWidth: 1 },
  },
} as const;
