import { toCome } from './toCome';

export const ShortTabBar = toCome();
