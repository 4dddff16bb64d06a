// Functions for demat accounts that nothing in this repository uses. They stay because others know their names.
import { dateFormats } from '#/core/constants';
import { momentCustomFormatDate } from '#/core/dates/dates';
// biome-ignore lint/style/noRestrictedImports: `isValidDate` isn’t used, either.
import { isValidISO_8601Date } from '#/core/unused/dates';
import type { DematAccount } from '../types';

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
