import { toCome } from './toCome';

export const TransactionList = toCome();
