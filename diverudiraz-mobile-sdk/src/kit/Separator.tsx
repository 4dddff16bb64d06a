import { toCome } from './toCome';

export const Separator = toCome();
