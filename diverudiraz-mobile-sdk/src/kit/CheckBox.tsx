import { toCome } from './toCome';

export const CheckBox = toCome();
