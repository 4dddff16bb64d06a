import type { ComponentRef, Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { type ColorName, colorOf, useSdkTheme } from './theme';

const COLORS = [
  'backgroundColor',
  'borderColor',
  'borderTopColor',
  'borderBottomColor',
  'borderLeftColor',
  'borderRightColor',
] as const;

/** Sizes and spacing, in the package's layout unit. */
const SIZES = [
  ...['', 'Top', 'Bottom', 'Left', 'Right', 'Horizontal', 'Vertical'].flatMap(side => [
    `margin${side}`,
    `padding${side}`,
  ]),
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'gap', 'rowGap', 'columnGap'],
  ...['top', 'right', 'bottom', 'left'],
  ...['borderRadius', 'borderTopLeftRadius', 'borderTopRightRadius'],
  ...['borderBottomLeftRadius', 'borderBottomRightRadius'],
  ...['borderWidth', 'borderTopWidth', 'borderBottomWidth', 'borderLeftWidth', 'borderRightWidth'],
] as const;

const RAW = [
  'flex',
  'flexGrow',
  'flexShrink',
  'flexDirection',
  'flexWrap',
  'alignItems',
  'alignSelf',
  'justifyContent',
  'overflow',
  'position',
  'zIndex',
  'opacity',
] as const;

type Sides = '' | 'Top' | 'Bottom' | 'Left' | 'Right' | 'Horizontal' | 'Vertical';
type SizeKey =
  | `margin${Sides}`
  | `padding${Sides}`
  | `${'' | 'min' | 'max'}${'Width' | 'Height'}`
  | 'width'
  | 'height'
  | 'gap'
  | 'rowGap'
  | 'columnGap'
  | 'top'
  | 'right'
  | 'bottom'
  | 'left'
  | `border${'' | 'TopLeft' | 'TopRight' | 'BottomLeft' | 'BottomRight'}Radius`
  | `border${'' | 'Top' | 'Bottom' | 'Left' | 'Right'}Width`;

interface BoxStyle
  extends Pick<ViewStyle, Extract<SizeKey, keyof ViewStyle> | (typeof RAW)[number]>,
    Partial<Record<(typeof COLORS)[number], ColorName>> {}

const STYLE_KEYS = new Map<string, 'color' | 'size' | 'raw'>([
  ...COLORS.map(key => [key, 'color'] as const),
  ...SIZES.map(key => [key, 'size'] as const),
  ...RAW.map(key => [key, 'raw'] as const),
]);

export interface BoxProps extends ViewProps, BoxStyle {
  ref?: Ref<ComponentRef<typeof View>>;
}

/**
 * A view of the packages: its colours are names from the theme, its sizes are in the package's layout unit. `style` is
 * used unchanged.
 */
export function Box({ style, ...props }: BoxProps) {
  const { theme, scale } = useSdkTheme();
  const themedStyle: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(props)) {
    const kind = STYLE_KEYS.get(key);
    if (!kind) rest[key] = value;
    else if (kind === 'color') themedStyle[key] = value && colorOf(theme, value as ColorName);
    else themedStyle[key] = kind === 'size' && typeof value === 'number' ? scale(value) : value;
  }
  return <View {...rest} style={[themedStyle as ViewStyle, style]} />;
}
