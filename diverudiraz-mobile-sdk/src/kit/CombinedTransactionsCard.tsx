import { toCome } from './toCome';

export const CombinedTransactionsCard = toCome();
