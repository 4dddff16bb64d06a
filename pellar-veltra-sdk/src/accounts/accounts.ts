import { AppConfig } from '../settings/config';
import type { Flow } from '../settings/constants';
import type { AggregatorAccount, Provider } from './types';

export interface AccountSection {
  title: string;
  data: AggregatorAccount[];
}

/** The entries of the first list that the second has too. */
export const getArraysIntersection = <T>(first: readonly T[], second: readonly T[]) =>
  first.filter(entry => second.includes(entry));

/** What a visit for this kind of account may list. */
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
): AccountSection[] {
  const fiTypes = fiTypesOf(flow, channelAssetMapping);
  const shown = accounts.filter(({ FIType }) => fiTypes.includes(FIType));
  const approved = shown.filter(account => account.approved);
  const open = { title: '', data: shown.filter(account => !account.approved) };
  return approved.length ? [open, { title, data: approved }] : [open];
}

/** Linked accounts, with what is known of the consent for each. */
export const checkApprovedAccounts = (accounts: AggregatorAccount[], approvedLinks: string[] = []) =>
  accounts.map((account): AggregatorAccount => {
    const approved = approvedLinks.includes(account.linkRefNumber ?? '');
    return { ...account, linked: true, approved, selected: approved ? false : account.selected };
  });

const typeOf = ({ accType }: AggregatorAccount) => accType?.toUpperCase();

/**
 * The linked account that a bank has found again. Each bank gives out references of its own, and may have changed one since;
 * then the type and the number tell. The number alone tells only where a type is missing: a customer's savings and current
 * account may end alike.
 */
function linkedAs(found: AggregatorAccount, linkedAccounts: AggregatorAccount[], bankId: string) {
  const ofNumber = linkedAccounts.filter(
    ({ fipId, maskedAccNumber, FIType }) =>
      fipId === bankId && maskedAccNumber === found.maskedAccNumber && FIType === found.FIType,
  );
  return (
    linkedAccounts.find(
      ({ fipId, accRefNumber }) => (!fipId || fipId === bankId) && accRefNumber === found.accRefNumber,
    ) ??
    ofNumber.find(one => typeOf(one) === typeOf(found)) ??
    ofNumber.find(one => !one.accType || !found.accType)
  );
}

/** What a bank found, with what is known of each account; those that have been added already come last. */
export function checkLinkedAccounts(
  { fipId = '', fipName = '' }: Partial<Provider>,
  accounts: AggregatorAccount[],
  linkedAccounts: AggregatorAccount[],
): AggregatorAccount[] {
  const checked = accounts.map((account): AggregatorAccount => {
    const linked = linkedAs(account, linkedAccounts, fipId);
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

/** Each account once. One with consent stands for the others that are the same. */
export function getUniqueAccounts(accounts: AggregatorAccount[]): AggregatorAccount[] {
  const unique = new Map<string, AggregatorAccount>();
  for (const account of accounts) {
    const { fipId = '', FIType, maskedAccNumber } = account;
    const key = [fipId, FIType, typeOf(account), maskedAccNumber].join('-');
    if (!unique.has(key) || account.approved) unique.set(key, account);
  }
  return [...unique.values()];
}

/** A masked number as the screens show it. */
export const formatMaskedAccNo = (masked: string) => masked.replaceAll('X', '*');

/** The accounts that are at none of these banks. */
export const filterAccOnFipIds = (accounts: AggregatorAccount[], fipIds: string[]) =>
  accounts.filter(({ fipId }) => !fipIds.some(one => one === fipId));
