import { API_ENDPOINTS } from '#/core/endpoints';
import { apiQueryKey, useApiQuery } from '#/core/query';
import { queryClient } from '#/core/queryClient';
import { flag, needed, number, type Read, record, text } from '#/core/records';
import { useLookAgain } from '#/core/useLookAgain';

export const CasStatus = {
  NOT_INITIATED: 1,
  TRIGGERED: 2,
  RECEIVED: 3,
  PROCESSING: 4,
  PROCESSED: 5,
  FAILED: 6,
} as const;

const UNDER_WAY: (number | undefined)[] = [CasStatus.TRIGGERED, CasStatus.RECEIVED, CasStatus.PROCESSING];

export const isUnderWay = (record?: CasRequestStatus) => UNDER_WAY.includes(record?.status);

const casStatus = record({
  status: needed(number),
  /** Another import may start. */
  isAllowed: flag,
  /** The number of codes that have been requested. */
  mfOtpAttempts: number,
  triggeredDate: text,
  /** Why the import failed: the key of a text, or a text. */
  reason: text,
  /** What the latest import has found. */
  holdingCount: number,
  lastSuccessfulFetchDate: text,
  /** The customer has transactions, so reports are possible. */
  isTransactionPresent: flag,
});
export type CasRequestStatus = Read<typeof casStatus>;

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
    { ...statusOf(userId), enabled: isFollowed && userId !== undefined },
    casStatus,
  );
  const { refetch } = status;
  useLookAgain(isFollowed && isUnderWay(casRequestStatus), () => refetch({ cancelRefetch: false }));
  return { casRequestStatus, ...status };
}

export const knownStatus = (userId?: number) =>
  queryClient.getQueryData<CasRequestStatus>(apiQueryKey(statusOf(userId)));

/** Writes the new status into the cache. The import has just started, so a status from before must not show any more. */
export async function setUnderWay(userId: number) {
  const queryKey = apiQueryKey(statusOf(userId));
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData<CasRequestStatus>(queryKey, known => ({ ...known, status: CasStatus.TRIGGERED }));
}

export const readStatusAgain = (userId: number) =>
  queryClient.invalidateQueries({ queryKey: apiQueryKey(statusOf(userId)) });
