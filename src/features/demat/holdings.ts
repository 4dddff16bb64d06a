import { dateFormats } from '#/core/constants';
import { isValidISO_8601Date, momentCustomFormatDate } from '#/core/dates/dates';
import type { TextKey } from '#/core/i18n/i18n';
import type { DematAccount } from './types';

interface AssetType {
  code: string;
  /** In English, whatever the app's language. */
  description: string;
  title: TextKey;
  /** The name in analytics. */
  id: string;
}

/** The filters for an account's holdings. */
export const ASSET_TYPES: AssetType[] = [
  { code: 'EQ', description: 'Equity', title: 'common.stocks', id: 'equity' },
  { code: 'OT', description: 'Others/Bond', title: 'common.bonds', id: 'bonds' },
  { code: 'MF', description: 'Mutual Fund', title: 'common.mutual_funds', id: 'mutual_funds' },
];

export const getAssetTypeDescription = (code?: string) =>
  ASSET_TYPES.find(type => type.code === code)?.description;

/** The second and third holder of an account. */
export const generateHolderString = (second?: string, third?: string) =>
  [second, third].filter(Boolean).join(', ') || '-';

/** Splits an account: its holdings, and the securities that are still being transferred into it. */
export function separatePendingAccounts(account: DematAccount) {
  const holdings = account.holdinglist ?? [];
  const isPending = ({ accountType = '' }: (typeof holdings)[number]) =>
    accountType.toLowerCase().includes('pending');
  return {
    mainResponse: { ...account, holdinglist: account.holdinglist?.filter(holding => !isPending(holding)) },
    pendingAccounts: holdings.filter(isPending),
  };
}

/** " 5th Mar, 2:07 PM". It starts with a space because it follows other words. */
export const convertToRequiredDateTimeString = (text: string) =>
  ` ${momentCustomFormatDate(text, dateFormats.YYYYMMDD_HH_mm).format(dateFormats.DOMMM_h_mm_A)}`;

export const isValidDate = (value?: string) => isValidISO_8601Date(value ?? '');
