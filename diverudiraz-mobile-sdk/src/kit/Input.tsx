import { toCome } from './toCome';

export const Input = toCome();
