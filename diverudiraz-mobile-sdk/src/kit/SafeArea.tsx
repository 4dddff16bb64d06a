import { toCome } from './toCome';

export const SafeArea = toCome();
