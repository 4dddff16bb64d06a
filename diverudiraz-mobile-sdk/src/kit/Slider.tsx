import { toCome } from './toCome';

export const Slider = toCome();
