import {
  StepIndicator as PackageStepIndicator,
  type StepIndicatorProps,
} from '#/components/packages/StepIndicator';
import { Theme } from '#/components/packages/theme';
import { InTheme } from './InTheme';

/** How far a course of steps has come. */
export const StepIndicator = ({ theme = Theme, ...props }: StepIndicatorProps & { theme?: Theme }) => (
  <InTheme theme={theme}>
    <PackageStepIndicator doneColor="SUCCESS.400" {...props} />
  </InTheme>
);
