import { toCome } from './toCome';

export const Filters = toCome();
