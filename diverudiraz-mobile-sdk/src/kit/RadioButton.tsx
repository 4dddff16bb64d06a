import { toCome } from './toCome';

export const RadioButton = toCome();
