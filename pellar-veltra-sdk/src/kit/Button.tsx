/*
 * Wraps the shared button in a theme, the kit's sizes and its click reporting.
 */
import { type ButtonProps, Button as PackageButton } from '#/components/packages/Button';
import { Theme, useControlSize, useSdkTheme } from '#/components/packages/theme';
import { clickEvent } from '../events/events';
import { ThemeOverride } from './ThemeOverride';

/**
 * `clickEvent` follows the spread props, so callers can't replace it. Their styles come last in
 * both arrays and win over the defaults, which is how secondary buttons change colour.
 */
export function Button({ theme = Theme, style, buttonTextStyle, ...props }: ButtonProps & { theme?: Theme }) {
  const { scale } = useSdkTheme();
  const minHeight = useControlSize(44);
  return (
    <ThemeOverride theme={theme}>
      <PackageButton
        {...props}
        clickEvent={clickEvent}
        style={[{ minHeight, paddingHorizontal: 0, borderRadius: scale(12) }, style]}
        buttonTextStyle={[{ color: theme.colors.SHADES.WHITE_00 }, buttonTextStyle]}
      />
    </ThemeOverride>
  );
}
