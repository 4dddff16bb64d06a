import { usePolling } from '#/core/hooks/usePolling';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { apiQueryKey, useApiQuery } from '#/core/query/query';
import { queryClient } from '#/core/query/queryClient';
import { boolean, type Infer, number, object, type Parser, string } from '#/core/schema';

export const CasStatus = {
  NOT_INITIATED: 1,
  TRIGGERED: 2,
  RECEIVED: 3,
  PROCESSING: 4,
  PROCESSED: 5,
  FAILED: 6,
} as const;

const IN_PROGRESS: (number | undefined)[] = [CasStatus.TRIGGERED, CasStatus.RECEIVED, CasStatus.PROCESSING];

export const isImportInProgress = (record?: CasRequestStatus) => IN_PROGRESS.includes(record?.status);

const casStatus = object({
  /** Absent before the first import. */
  status: number,
  /** Another import may start. */
  isAllowed: boolean,
  /** The number of codes that have been requested. */
  mfOtpAttempts: number,
  triggeredDate: string,
  /** Why the import failed: a translation key, or a text. */
  reason: string,
  /** What the latest import has found. */
  holdingCount: number,
  lastSuccessfulFetchDate: string,
  /** The customer has transactions, so reports are possible. */
  isTransactionPresent: boolean,
});
export type CasRequestStatus = Infer<typeof casStatus>;

/**
 * For this many polls, an unchanged status is taken for that of the previous import. After that, it counts as the new
 * one's result.
 */
const MAX_STALE_POLLS = 9;

interface CachedStatus extends CasRequestStatus {
  /** The bank's status from before the latest import, and how often it has been repeated since. */
  before?: { fingerprint: string; polls: number };
}

const fingerprintOf = ({ status, triggeredDate, lastSuccessfulFetchDate }: CasRequestStatus) =>
  [status, triggeredDate, lastSuccessfulFetchDate].join();

/**
 * The bank may need a while to notice a new import. Until then, the import counts as in progress, not as finished or
 * failed.
 */
const statusOfLatest =
  (userId?: number): Parser<CachedStatus> =>
  (value, missing) => {
    const latest = casStatus(value, missing);
    const before = getCachedImportStatus(userId)?.before;
    if (
      !latest ||
      !before ||
      before.polls === MAX_STALE_POLLS ||
      before.fingerprint !== fingerprintOf(latest)
    )
      return latest;
    return { ...latest, status: CasStatus.TRIGGERED, before: { ...before, polls: before.polls + 1 } };
  };

const STATUS = '/Transaction/CasRequest';

const statusOf = (userId?: number) => ({
  key: `${STATUS}/${API_ENDPOINTS.CASStatus}`,
  path: `${STATUS}/${userId}/${API_ENDPOINTS.CASStatus}`,
});

/**
 * The status of a statement's import. It is read on each `refetch`. With `isFollowed`, it is also read at first, and
 * polled until the import has ended.
 */
export function useCasRequestStatus(userId?: number, isFollowed = false) {
  const { data: casRequestStatus, ...status } = useApiQuery(
    { ...statusOf(userId), enabled: isFollowed },
    statusOfLatest(userId),
  );
  const { refetch, isOutdated } = status;
  const isAwaited = isFollowed && isImportInProgress(casRequestStatus);
  // A failed poll is retried automatically, with growing pauses.
  usePolling(isAwaited && !isOutdated, () => refetch({ cancelRefetch: false }));
  return { casRequestStatus, ...status };
}

export const getCachedImportStatus = (userId?: number) =>
  queryClient.getQueryData<CachedStatus>(apiQueryKey(statusOf(userId)));

/**
 * Writes the new status into the cache. The import has just started, so a status from before must not show any more.
 */
export async function markImportInProgress(userId: number) {
  const queryKey = apiQueryKey(statusOf(userId));
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData<CachedStatus>(queryKey, known => ({
    ...known,
    status: CasStatus.TRIGGERED,
    before:
      known && !isImportInProgress(known) ? { fingerprint: fingerprintOf(known), polls: 0 } : known?.before,
  }));
}

export const invalidateImportStatus = (userId: number) =>
  queryClient.invalidateQueries({ queryKey: apiQueryKey(statusOf(userId)) });
