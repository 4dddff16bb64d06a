import { toCome } from './toCome';

export const IntroModal = toCome();
