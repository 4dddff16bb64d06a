import { toCome } from './toCome';

export const Toast = toCome();
