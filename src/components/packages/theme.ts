import { createContext, use } from 'react';
import { type Colors, LightColors } from './palettes';

const shadow = (width: number, elevation: number) => ({
  shadowOpacity: 0.3,
  shadowRadius: 3,
  shadowOffset: { width, height: 0 },
  elevation,
});

/** The default theme of the packages' screens. The app that opens them can override it. */
export const Theme = {
  colors: LightColors as Colors,
  fonts: {
    regular: { fontFamily: 'Inter-Regular', fontWeight: '400' },
    medium: { fontFamily: 'Inter-SemiBold', fontWeight: '500' },
    semibold: { fontFamily: 'Inter-SemiBold', fontWeight: '600' },
    bold: { fontFamily: 'Inter-Bold', fontWeight: '700' },
  } as const,
  style: {
    elevation: { large: shadow(3, 1), medium: shadow(2, 2), small: shadow(1, 1) },
    heading: {
      h1: { fontSize: 36, lineHeight: 44 },
      h2: { fontSize: 32, lineHeight: 40 },
      h3: { fontSize: 28, lineHeight: 36 },
      h4: { fontSize: 24, lineHeight: 32 },
      h5: { fontSize: 20, lineHeight: 28 },
      h6: { fontSize: 18, lineHeight: 24 },
    },
    subHeading: { h1: { fontSize: 12, lineHeight: 18 } },
    paragraph: {
      large: { fontSize: 18, lineHeight: 28 },
      medium: { fontSize: 16, lineHeight: 24 },
      small: { fontSize: 14, lineHeight: 20 },
      xsmall: { fontSize: 12, lineHeight: 20 },
      overline: { fontSize: 10, lineHeight: 20 },
    },
  },
  dark: false,
};

export type Theme = typeof Theme;

/** A theme with only some of its values. */
export type PartialTheme = { [Group in keyof Theme]?: unknown };

interface SdkTheme {
  theme: Theme;
  /** The package's layout unit: scales sizes and spacing, but no font sizes. */
  scale: (size: number) => number;
}

/** Each package provides its own. */
export const SdkThemeContext = createContext<SdkTheme>({ theme: Theme, scale: size => size });

export const useSdkTheme = () => use(SdkThemeContext);

/** The size of a control. It never shrinks, unlike the consent's other sizes, which do so when the font size grows. */
export const useControlSize = (size: number) => Math.max(size, useSdkTheme().scale(size));

type Names<Group, Path extends string = ''> = {
  [Key in keyof Group & (string | number)]: Group[Key] extends string
    ? `${Path}${Key}`
    : Group[Key] extends readonly unknown[]
      ? never
      : Names<Group[Key], `${Path}${Key}.`>;
}[keyof Group & (string | number)];

/** A colour by its path in the palette ("NEUTRAL.900"), or a literal colour. */
export type ColorName = Names<Colors> | `#${string}` | `rgba(${string}` | 'transparent';

/** Resolves a colour. Returns undefined for a name that the theme doesn't have. */
export function colorOf({ colors }: Theme, name: ColorName): string | undefined {
  if (name.startsWith('#') || name.startsWith('rgba') || name === 'transparent') return name;
  let value: unknown = colors;
  for (const step of name.split('.')) value = (value as Record<string, unknown> | undefined)?.[step];
  return typeof value === 'string' ? value : undefined;
}
