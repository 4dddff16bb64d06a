import { skipToken, useQuery } from '@tanstack/react-query';
import { cacheService, localAuthKeys } from '#/core/cache';
import { dateFormats } from '#/core/constants';
import { formatToday } from '#/core/dates/dates';
import { queryClient } from '#/core/query/queryClient';
import { useStore } from '#/core/store';
import { type ImportNotice, keysOfNewImport, type NoticeKeys, SHOWN_FLAGS } from './importNotice';
import { markImportInProgress } from './queries';

const NAMES = [
  'otp_verified_date',
  'globalCasMessageDisplayed',
  'globalCasFailedMessageDisplayed',
  'freshAppInstalled',
  'isCasByEmail',
] as const;

const keyOf = (userId?: number) => ['importNotices', userId];

/** Reads what this phone has stored about imports. If it belongs to another customer, it is deleted first. */
async function readKeys(userId: number): Promise<NoticeKeys> {
  if ((await cacheService.get(localAuthKeys.casNoticesOwner)) !== userId) {
    await Promise.all(NAMES.map(name => cacheService.remove(localAuthKeys[name])));
    await cacheService.set(localAuthKeys.casNoticesOwner, userId);
  }
  const entries = NAMES.map(async name => [name, await cacheService.get(localAuthKeys[name])]);
  return Object.fromEntries(await Promise.all(entries));
}

/** Undefined until the phone's storage has been read. */
export const useNoticeKeys = (userId?: number) =>
  useQuery({
    queryKey: keyOf(userId),
    queryFn: userId === undefined ? skipToken : () => readKeys(userId),
    staleTime: Number.POSITIVE_INFINITY,
  }).data;

/** Updates the query cache at once, so that two places never show the same notice. */
export function changeKeys(userId: number, changes: NoticeKeys) {
  if (useStore.getState().user?.id !== userId) return;
  queryClient.setQueryData<NoticeKeys>(keyOf(userId), known => known && { ...known, ...changes });
  for (const [name, value] of Object.entries(changes)) {
    cacheService.set(localAuthKeys[name as keyof NoticeKeys], value);
  }
}

/** Claims a notice. True only for the first caller, which may show it. */
export function claimNotice(userId: number, notice: ImportNotice): boolean {
  const known = queryClient.getQueryData<NoticeKeys>(keyOf(userId));
  const [name] = Object.keys(SHOWN_FLAGS[notice]) as (keyof NoticeKeys)[];
  if (!known || known[name]) return false;
  changeKeys(userId, SHOWN_FLAGS[notice]);
  return true;
}

/** Notes that the end of the new import has to be announced. */
export const expectNotice = (userId: number, isByEmail?: boolean) =>
  changeKeys(userId, keysOfNewImport(formatToday(dateFormats.YYYYMMDD), isByEmail));

/** Call this when the bank has started an import. */
export async function onImportStarted(userId: number, isByEmail?: boolean) {
  await markImportInProgress(userId);
  expectNotice(userId, isByEmail);
}
