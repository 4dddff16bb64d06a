import type { BankBalanceData } from './types';

/** The balance, if the bank knows it. It may send a 0 beside its reason why there is none. */
export const knownBalance = ({ bankBalance, ErrorMsg }: BankBalanceData = {}) =>
  ErrorMsg && !bankBalance ? undefined : (bankBalance ?? undefined);
