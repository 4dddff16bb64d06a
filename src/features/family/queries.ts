import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { useApiQuery } from '#/core/query';
import { list, needed, record } from '#/core/records';
import { FamilyParentLink } from './types';

const parentLinks = record({ parents: needed(list(FamilyParentLink)) });

type UserId = number | undefined;

const ofUser = (userId: UserId, endpoint: string) => `UserManagement/AppUser/${userId}/${endpoint}`;

export const pendingRequestsKey = (userId: UserId) => ofUser(userId, API_ENDPOINTS.getPendingRequests);

/** Those who ask to see this customer's holdings. */
export function useGetPendingRequests(userId: UserId) {
  const { data: pendingRequests, ...status } = useApiQuery(
    {
      path: pendingRequestsKey(userId),
      enabled: Boolean(userId),
    },
    parentLinks,
  );
  return { pendingRequests, ...status };
}

/** Those who may see them already. */
export function useGetParents(userId: UserId) {
  const { data: parents, ...status } = useApiQuery(
    {
      path: ofUser(userId, API_ENDPOINTS.getParents),
      enabled: Boolean(userId),
    },
    parentLinks,
  );
  return { parents, ...status };
}

/** Answers a request. Fails with the bank's own words. */
export async function approveRejectFamilyRequest(userId: number, parentId: number, isApproved: boolean) {
  return bodyOf(await Api.post(ofUser(userId, 'approveRejectFamilyRequest'), { parentId, isApproved }));
}
