import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { TopOfMindPayload } from './types';

export function useFetchPDFData() {
  const { data: payload, ...queryResult } = useApiQuery(
    { path: API_ENDPOINTS.fetchAllPDFData },
    TopOfMindPayload,
  );
  return { payload, queryResult };
}
