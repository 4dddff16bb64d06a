import { toCome } from './toCome';

export const Button = toCome();
