import { toCome } from './toCome';

export const Chip = toCome();
