import { toCome } from './toCome';

export const Contribution = toCome();
