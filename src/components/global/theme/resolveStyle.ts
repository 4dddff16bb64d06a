import type { ViewStyle } from 'react-native';
import { type ColorName, colors } from './colors';
import { borderRadii, type RadiusName, type SpacingName, spacing } from './spacing';

const COLORS = [
  'color',
  'backgroundColor',
  'borderColor',
  'borderTopColor',
  'borderBottomColor',
  'borderLeftColor',
  'borderRightColor',
  'shadowColor',
] as const;

const SIDES = ['', 'Top', 'Bottom', 'Left', 'Right', 'Horizontal', 'Vertical', 'Start', 'End'] as const;
const SPACINGS = SIDES.flatMap(side => [`margin${side}`, `padding${side}`] as const);

const RADII = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

/** Values that aren't looked up in the theme. */
const RAW = [
  'width',
  'height',
  'minHeight',
  'maxHeight',
  'minWidth',
  'maxWidth',
  'flex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'flexDirection',
  'flexWrap',
  'alignItems',
  'alignSelf',
  'alignContent',
  'justifyContent',
  'overflow',
  'gap',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
  'borderLeftWidth',
  'borderRightWidth',
  'borderStyle',
  'position',
  'top',
  'right',
  'bottom',
  'left',
  'zIndex',
  'opacity',
  'textAlign',
  'lineHeight',
  'fontSize',
  'fontWeight',
  'letterSpacing',
] as const;

type RawKey = Extract<(typeof RAW)[number], keyof ViewStyle>;

export type ThemedStyle = { [key in (typeof COLORS)[number]]?: ColorName } & {
  [key in (typeof SPACINGS)[number]]?: SpacingName;
} & { [key in (typeof RADII)[number]]?: RadiusName } & { [key in RawKey]?: ViewStyle[key] };

const TABLES = new Map<string, Record<string, unknown> | null>([
  ...COLORS.map(key => [key, colors] as const),
  ...SPACINGS.map(key => [key, spacing] as const),
  ...RADII.map(key => [key, borderRadii] as const),
  ...RAW.map(key => [key, null] as const),
]);

/**
 * Splits the properties of a themed component: the style, with all theme names replaced by their values, and the rest.
 * Unknown names are ignored, because they must never break a screen.
 */
export function resolveStyle<P extends object>(props: P): [style: object, rest: Omit<P, keyof ThemedStyle>] {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(props)) {
    const table = TABLES.get(key);
    if (table === undefined) rest[key] = value;
    else if (value !== undefined) style[key] = table ? table[value as string] : value;
  }
  return [style, rest as Omit<P, keyof ThemedStyle>];
}
