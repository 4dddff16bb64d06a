import { toCome } from './toCome';

export const Banner = toCome();
