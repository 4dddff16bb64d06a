import { AppString } from '#/core/constants';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { boolean, nonEmpty, object, string } from '#/core/schema';
import { userPath } from '#/core/user/userPath';

const SignatureReply = nonEmpty(object({ success: boolean, message: string }));

/**
 * Whether the bank has a specimen of the customer's signature. Undefined while that isn't known. Only a definite "no"
 * stops the customer.
 */
export function useFetchSignature(userId?: number) {
  const path = userPath(userId, API_ENDPOINTS.getSignature);
  const { data, ...status } = useApiQuery({ path }, SignatureReply);
  const hasSignature = data && (data.success || data.message === AppString.SIGNATURE_ALREADY_EXITS);
  return { hasSignature: data && Boolean(hasSignature), ...status };
}
