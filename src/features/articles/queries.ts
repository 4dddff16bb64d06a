import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import type { TopOfMindPayload } from './types';

export function useFetchPDFData() {
  const { data: payload, ...queryResult } = useApiQuery<TopOfMindPayload>({
    path: API_ENDPOINTS.fetchAllPDFData,
  });
  return { payload, queryResult };
}
