import { toCome } from './toCome';

export const ConsentButtons = toCome();
