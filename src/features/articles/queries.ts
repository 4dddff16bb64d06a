import { API_ENDPOINTS } from '#/core/endpoints';
import { bodyOf, type Settled } from '#/core/http/bodyOf';
import { useApiQuery } from '#/core/query';
import type { TopOfMindPayload } from './types';

/** An article that is missing from the bank's list must not take the others with it. */
function payloadOf(reply: Settled<TopOfMindPayload>): TopOfMindPayload {
  const payload = bodyOf(reply);
  const { signedUrls } = payload;
  return { ...payload, signedUrls: Array.isArray(signedUrls) ? signedUrls.filter(Boolean) : [] };
}

export function useFetchPDFData() {
  const { data: payload, ...queryResult } = useApiQuery<TopOfMindPayload>(
    { path: API_ENDPOINTS.fetchAllPDFData },
    payloadOf,
  );
  return { payload, queryResult };
}
