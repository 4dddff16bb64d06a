export { StepIndicator } from '#/components/packages/StepIndicator';
