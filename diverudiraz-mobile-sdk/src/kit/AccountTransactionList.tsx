import { toCome } from './toCome';

export const AccountTransactionList = toCome();
