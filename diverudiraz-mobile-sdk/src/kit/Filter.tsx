import { toCome } from './toCome';

export const Filter = toCome();
