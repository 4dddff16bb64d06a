import { type ButtonProps, Button as PackageButton } from '#/components/packages/Button';
import { Theme, useControlSize, useLook } from '#/components/packages/theme';
import { clickEvent } from '../events/events';
import { InTheme } from './InTheme';

export function Button({ theme = Theme, style, buttonTextStyle, ...props }: ButtonProps & { theme?: Theme }) {
  const { scale } = useLook();
  const minHeight = useControlSize(44);
  return (
    <InTheme theme={theme}>
      <PackageButton
        {...props}
        clickEvent={clickEvent}
        style={[{ minHeight, paddingHorizontal: 0, borderRadius: scale(12) }, style]}
        buttonTextStyle={[{ color: theme.colors.SHADES.WHITE_00 }, buttonTextStyle]}
      />
    </InTheme>
  );
}
