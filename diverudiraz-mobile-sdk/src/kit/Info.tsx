import { toCome } from './toCome';

export const Info = toCome();
