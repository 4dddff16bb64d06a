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
  /** Codes that were asked for. */
  mfOtpAttempts: number,
  triggeredDate: text,
  /** Why the import failed: the key of a text, or a text. */
  reason: text,
  /** What the latest import has found. */
  holdingCount: number,
  lastSuccessfulFetchDate: text,
  /** The customer has transactions, so there is something to report on. */
  isTransactionPresent: flag,
});
export type CasRequestStatus = Read<typeof casStatus>;

const STATUS = '/Transaction/CasRequest';

const statusOf = (userId?: number) => ({
  key: `${STATUS}/${API_ENDPOINTS.CASStatus}`,
  path: `${STATUS}/${userId}/${API_ENDPOINTS.CASStatus}`,
});

/**
 * How the import of a statement stands. It is read anew at each `refetch`; for who follows it, also when they come to
 * see it, and until the import has ended.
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

/** Drops what the bank answered before the import that is under way now. */
export async function setUnderWay(userId: number) {
  const queryKey = apiQueryKey(statusOf(userId));
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData<CasRequestStatus>(queryKey, known => ({ ...known, status: CasStatus.TRIGGERED }));
}

export const readStatusAgain = (userId: number) =>
  queryClient.invalidateQueries({ queryKey: apiQueryKey(statusOf(userId)) });
