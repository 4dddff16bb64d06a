import { Config } from '../settings/config';
import type { DiscoveredBank } from './types';

/** The accounts that the customer is about to add. They all belong to one bank. */
export const selectedAccountsOf = (banks: DiscoveredBank[]) =>
  banks.find(({ selected }) => selected)?.accounts.filter(({ selected }) => selected) ?? [];

/** Selects a bank, with as many of its accounts as can be added at once. */
export const selectBank = (banks: DiscoveredBank[], fipId: string): DiscoveredBank[] =>
  banks.map(bank => {
    const selected = bank.fipId === fipId;
    const selectable = bank.accounts.filter(({ approved }) => !approved);
    const picked = selected ? selectable.slice(0, Config.limitBankSelectionCount) : [];
    const accounts = bank.accounts.map(account => ({ ...account, selected: picked.includes(account) }));
    return { ...bank, selected, accounts };
  });

/** Selects or deselects an account of the selected bank. Returns undefined if it would be one too many. */
export function toggleAccount(banks: DiscoveredBank[], accRefNumber: string): DiscoveredBank[] | undefined {
  const isFull = selectedAccountsOf(banks).length >= Config.limitBankSelectionCount;
  const selectedBank = banks.find(({ selected }) => selected);
  const account = selectedBank?.accounts.find(one => one.accRefNumber === accRefNumber);
  if (!selectedBank || !account || account.approved) return banks;
  if (isFull && !account.selected) return undefined;
  const accounts = selectedBank.accounts.map(one =>
    one === account ? { ...one, selected: !one.selected } : one,
  );
  return banks.map(bank => (bank === selectedBank ? { ...bank, accounts } : bank));
}
