import { toCome } from './toCome';

export const HeaderBar = toCome();
