import { toCome } from './toCome';

export const MarkupLabel = toCome();
