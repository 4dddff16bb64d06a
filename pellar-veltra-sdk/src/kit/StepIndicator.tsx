import {
  StepIndicator as PackageStepIndicator,
  type StepIndicatorProps,
} from '#/components/packages/StepIndicator';
import { Theme } from '#/components/packages/theme';
import { ThemeOverride } from './ThemeOverride';

/** The progress through a sequence of steps. */
export const StepIndicator = ({ theme = Theme, ...props }: StepIndicatorProps & { theme?: Theme }) => (
  <ThemeOverride theme={theme}>
    <PackageStepIndicator doneColor="SUCCESS.400" {...props} />
  </ThemeOverride>
);
