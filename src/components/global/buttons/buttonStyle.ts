import type { ColorName } from '../theme/colors';
import type { RadiusName, SpacingName } from '../theme/spacing';
import type { TextVariant } from '../theme/textVariants';

export type ButtonType =
  'primary' | 'secondary' | 'outlined' | 'ternary' | 'primaryText' | 'sellBtn' | 'buyBtn' | 'danger';

export type ButtonSize = 'large' | 'medium' | 'small' | 'xs';

export interface ButtonStyleProps {
  type?: ButtonType;
  size?: ButtonSize;
  disabled?: boolean;
  isLoading?: boolean;
  boldText?: boolean;
  smallVariant?: boolean;
  /** The label's colour, for types that don't set one. */
  color?: 'successColor' | 'startInvesting';
  sliderBtnBorder?: boolean;
}

const BACKGROUNDS: Record<ButtonType, ColorName> = {
  primary: 'primaryBtn',
  secondary: 'loginBg',
  outlined: 'transparent',
  ternary: 'mainBackground',
  primaryText: 'mainBackground',
  sellBtn: 'balanceRedColor',
  buyBtn: 'greendark',
  danger: 'mainBackground',
};

const SIZES: Record<
  ButtonSize,
  { vertical: SpacingName; horizontal: SpacingName; radius: RadiusName; label: TextVariant }
> = {
  large: { vertical: 'spacing12', horizontal: 'spacing12', radius: 'radius12', label: 'text16SB' },
  medium: { vertical: 'spacing8', horizontal: 'spacing16', radius: 'radius10', label: 'text12Bold' },
  small: { vertical: 'spacing4', horizontal: 'spacing10', radius: 'radius8', label: 'text12SB' },
  xs: { vertical: 'spacing12', horizontal: 'spacing12', radius: 'radius12', label: 'text12SB' },
};

export function buttonBackground({ type = 'primary', disabled, isLoading }: ButtonStyleProps): ColorName {
  if (type === 'ternary') return 'mainBackground';
  if (disabled || isLoading) return 'buttonDisabled';
  return BACKGROUNDS[type] ?? BACKGROUNDS.primary;
}

export function buttonLabelColor({ type, disabled, color, sliderBtnBorder }: ButtonStyleProps): ColorName {
  if (type === 'ternary' || type === 'primaryText') return 'primaryBtn';
  if (sliderBtnBorder || disabled) return 'mainBackground';
  if (type === 'secondary') return 'casText';
  if (type === 'outlined') return 'primaryBtn';
  if (color) return color;
  return type === 'danger' ? 'notification_red' : 'mainBackground';
}

export function buttonBorder({ type, sliderBtnBorder }: ButtonStyleProps): ColorName {
  if (sliderBtnBorder) return 'splashLoginBtn';
  if (type === 'outlined') return 'primaryBtn';
  return type === 'danger' ? 'notification_red' : 'transparent';
}

/** Padding, radius and label style of a button. */
export function buttonShape({ type, size = 'large', boldText, smallVariant }: ButtonStyleProps) {
  const shape = SIZES[size] ?? SIZES.large;
  const label: TextVariant = smallVariant ? 'text8M' : boldText ? 'text12Bold' : shape.label;
  const sized = { ...shape, label, ...(smallVariant && { vertical: 'spacing8' as const }) };
  if (type !== 'ternary') return sized;
  const horizontal: SpacingName = size === 'medium' ? 'spacing16' : 'spacing10';
  return { ...sized, vertical: 'spacing6' as const, horizontal };
}
