import { toCome } from './toCome';

export const NoTransactions = toCome();
