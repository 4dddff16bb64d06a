import { toCome } from './toCome';

export const ComingSoonCard = toCome();
