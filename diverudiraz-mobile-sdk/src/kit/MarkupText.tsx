import { toCome } from './toCome';

export const MarkupText = toCome();
