import { toCome } from './toCome';

export const BottomFloat = toCome();
