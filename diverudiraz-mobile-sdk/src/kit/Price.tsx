import { toCome } from './toCome';

export const Price = toCome();
