import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';

export const CasStatus = {
  NOT_INITIATED: 1,
  TRIGGERED: 2,
  RECEIVED: 3,
  PROCESSING: 4,
  PROCESSED: 5,
  FAILED: 6,
} as const;

export interface CasRequestStatus {
  status?: number;
  /** The customer has transactions, so there is something to report on. */
  isTransactionPresent?: boolean;
}

const STATUS = '/Transaction/CasRequest';

/** How the import of a statement stands, read anew at each `refetch` and at no other time. */
export function useCasRequestStatus(userId?: number) {
  const { data: casRequestStatus, ...status } = useApiQuery<CasRequestStatus>({
    key: `${STATUS}/${API_ENDPOINTS.CASStatus}`,
    path: `${STATUS}/${userId}/${API_ENDPOINTS.CASStatus}`,
    enabled: false,
  });
  return { casRequestStatus, ...status };
}
