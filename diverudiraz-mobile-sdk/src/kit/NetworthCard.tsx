import { toCome } from './toCome';

export const NetworthCard = toCome();
