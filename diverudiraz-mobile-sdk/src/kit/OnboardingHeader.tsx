import { toCome } from './toCome';

export const OnboardingHeader = toCome();
