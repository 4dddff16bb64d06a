import { toCome } from './toCome';

export const AmountCard = toCome();
