import { AppConfig } from '../settings/config';
import type { Flow } from '../settings/constants';
import type { AggregatorAccount, Provider } from './types';

export interface AccountGroup {
  title: string;
  data: AggregatorAccount[];
}

/** The entries of the first list that are also in the second. */
export const getArraysIntersection = <T>(first: readonly T[], second: readonly T[]) =>
  first.filter(entry => second.includes(entry));

/** The account types that a visit for this kind of account may list. */
export function fiTypesOf(flow: Flow | '' = 'CASA', channelAssetMapping: readonly string[] = []): string[] {
  if (flow === 'EQUITY') return getArraysIntersection(AppConfig.depositoryFiTypes, channelAssetMapping);
  return flow === 'CASA' ? AppConfig.casaFiTypes : [];
}

/** The accounts to choose from, and below them, under a title, those that have been added already. */
export function getAccountList(
  accounts: AggregatorAccount[],
  title: string,
  flow?: Flow | '',
  channelAssetMapping?: string[],
): AccountGroup[] {
  const fiTypes = fiTypesOf(flow, channelAssetMapping);
  const shown = accounts.filter(({ FIType }) => fiTypes.includes(FIType));
  const approved = shown.filter(account => account.approved);
  const notApproved = { title: '', data: shown.filter(account => !account.approved) };
  return approved.length ? [notApproved, { title, data: approved }] : [notApproved];
}

/** Marks these accounts as linked, and those with consent as approved. */
export const checkApprovedAccounts = (accounts: AggregatorAccount[], approvedLinks: string[] = []) =>
  accounts.map((account): AggregatorAccount => {
    const approved = approvedLinks.includes(account.linkRefNumber ?? '');
    return { ...account, linked: true, approved, selected: approved ? false : account.selected };
  });

const typeOf = ({ accType }: AggregatorAccount) => accType?.toUpperCase();

/**
 * Looks up the linked account that a bank has found again. References are only unique within a bank, and a bank may
 * have changed one since: then the type and the number have to match. The number alone is only enough if a type is
 * missing, because a customer's savings and current account may end in the same digits.
 */
function findLinkedAccount(found: AggregatorAccount, linkedAccounts: AggregatorAccount[], bankId: string) {
  const sameNumber = linkedAccounts.filter(
    ({ fipId, maskedAccNumber, FIType }) =>
      fipId === bankId && maskedAccNumber === found.maskedAccNumber && FIType === found.FIType,
  );
  return (
    linkedAccounts.find(
      ({ fipId, accRefNumber }) => (!fipId || fipId === bankId) && accRefNumber === found.accRefNumber,
    ) ??
    sameNumber.find(one => typeOf(one) === typeOf(found)) ??
    sameNumber.find(one => !one.accType || !found.accType)
  );
}

/** Marks which of the accounts found by a bank are linked and approved. Approved ones come last. */
export function checkLinkedAccounts(
  { fipId = '', fipName = '' }: Partial<Provider>,
  accounts: AggregatorAccount[],
  linkedAccounts: AggregatorAccount[],
): AggregatorAccount[] {
  const checked = accounts.map((account): AggregatorAccount => {
    const linked = findLinkedAccount(account, linkedAccounts, fipId);
    return {
      ...account,
      fipId,
      fipName,
      linked: Boolean(linked),
      approved: linked?.approved ?? false,
      linkRefNumber: linked?.linkRefNumber ?? '',
    };
  });
  return [...checked.filter(({ approved }) => !approved), ...checked.filter(({ approved }) => approved)];
}

/** Removes duplicates. If one of them has consent, that one stays. */
export function getUniqueAccounts(accounts: AggregatorAccount[]): AggregatorAccount[] {
  const unique = new Map<string, AggregatorAccount>();
  for (const account of accounts) {
    const { fipId = '', FIType, maskedAccNumber } = account;
    const key = [fipId, FIType, typeOf(account), maskedAccNumber].join('-');
    if (!unique.has(key) || account.approved) unique.set(key, account);
  }
  return [...unique.values()];
}

/** A masked number in the form that the screens show. */
export const formatMaskedAccNo = (masked: string) => masked.replaceAll('X', '*');

/** Leaves out the accounts at these banks. */
export const filterAccOnFipIds = (accounts: AggregatorAccount[], fipIds: string[]) =>
  accounts.filter(({ fipId }) => !fipIds.some(one => one === fipId));
