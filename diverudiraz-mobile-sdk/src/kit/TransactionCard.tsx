import { toCome } from './toCome';

export const TransactionCard = toCome();
