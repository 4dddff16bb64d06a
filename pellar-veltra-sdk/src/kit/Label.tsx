import { type LabelProps, Label as PackageLabel } from '#/components/packages/Label';
import { Theme, useLook } from '#/components/packages/theme';
import { InTheme } from './InTheme';

export function Label({ theme = Theme, style, ...props }: LabelProps & { theme?: Theme }) {
  const { scale } = useLook();
  return (
    <InTheme theme={theme}>
      <PackageLabel {...props} style={[{ borderRadius: scale(6) }, style]} />
    </InTheme>
  );
}
