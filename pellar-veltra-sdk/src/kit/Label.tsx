import { type LabelProps, Label as PackageLabel } from '#/components/packages/Label';
import { Theme, useSdkTheme } from '#/components/packages/theme';
import { ThemeOverride } from './ThemeOverride';

export function Label({ theme = Theme, style, ...props }: LabelProps & { theme?: Theme }) {
  const { scale } = useSdkTheme();
  return (
    <ThemeOverride theme={theme}>
      <PackageLabel {...props} style={[{ borderRadius: scale(6) }, style]} />
    </ThemeOverride>
  );
}
