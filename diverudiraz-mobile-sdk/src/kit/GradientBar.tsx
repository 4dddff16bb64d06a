import { toCome } from './toCome';

export const GradientBar = toCome();
