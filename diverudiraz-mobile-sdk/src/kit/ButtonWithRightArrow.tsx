import { toCome } from './toCome';

export const ButtonWithRightArrow = toCome();
