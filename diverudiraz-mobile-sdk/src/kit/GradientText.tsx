import { toCome } from './toCome';

export const GradientText = toCome();
