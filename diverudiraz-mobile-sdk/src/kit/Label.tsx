import { toCome } from './toCome';

export const Label = toCome();
