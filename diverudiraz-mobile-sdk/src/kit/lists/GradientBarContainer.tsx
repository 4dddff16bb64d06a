export { GradientBarContainer } from '#/components/packages/GradientBarContainer';
