/*
 * Wraps the shared checkbox so that it has a test id and draws in the default theme unless the
 * caller passes another.
 */
import { type CheckBoxProps, CheckBox as PackageCheckBox } from '#/components/packages/CheckBox';
import { Theme } from '#/components/packages/theme';
import { TestID } from '../settings/testIds';
import { ThemeOverride } from './ThemeOverride';

export const CheckBox = ({
  theme = Theme,
  testId = TestID.checkbox,
  ...props
}: CheckBoxProps & { theme?: Theme }) => (
  <ThemeOverride theme={theme}>
    <PackageCheckBox testId={testId} {...props} />
  </ThemeOverride>
);
