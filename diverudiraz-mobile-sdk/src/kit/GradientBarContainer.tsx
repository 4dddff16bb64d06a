import { toCome } from './toCome';

export const GradientBarContainer = toCome();
