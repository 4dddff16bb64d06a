import { toCome } from './toCome';

export const Amount = toCome();
