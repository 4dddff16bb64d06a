import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { flag, number, type Read, record } from '#/core/records';

export const CasStatus = {
  NOT_INITIATED: 1,
  TRIGGERED: 2,
  RECEIVED: 3,
  PROCESSING: 4,
  PROCESSED: 5,
  FAILED: 6,
} as const;

const casStatus = record({
  status: number,
  /** The customer has transactions, so there is something to report on. */
  isTransactionPresent: flag,
});
export type CasRequestStatus = Read<typeof casStatus>;

const STATUS = '/Transaction/CasRequest';

/** How the import of a statement stands, read anew at each `refetch` and at no other time. */
export function useCasRequestStatus(userId?: number) {
  const { data: casRequestStatus, ...status } = useApiQuery(
    {
      key: `${STATUS}/${API_ENDPOINTS.CASStatus}`,
      path: `${STATUS}/${userId}/${API_ENDPOINTS.CASStatus}`,
      enabled: false,
    },
    casStatus,
  );
  return { casRequestStatus, ...status };
}
