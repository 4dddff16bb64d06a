import { toCome } from './toCome';

export const AppBar = toCome();
