import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { TopOfMindPayload } from './types';

export function useFetchPDFData() {
  const { data: payload, ...queryResult } = useApiQuery(
    { path: API_ENDPOINTS.fetchAllPDFData },
    TopOfMindPayload,
  );
  return { payload, queryResult };
}
