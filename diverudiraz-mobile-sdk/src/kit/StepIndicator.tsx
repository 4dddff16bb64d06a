import { toCome } from './toCome';

export const StepIndicator = toCome();
