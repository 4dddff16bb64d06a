import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { array, defaultToEmpty, object, type Parser, required, withDefault } from '#/core/schema';
import { userPath } from '#/core/user/userPath';
import { FamilyChildLink, FamilyParentLink, SentRequest } from './types';

// A missing list, or an empty body, means that there is nobody.
const parentsIn = <T>(read: Parser<T[]>) =>
  defaultToEmpty(object({ parents: required(withDefault([], read)) }));
const familiesIn = <T>(read: Parser<T[]>) =>
  defaultToEmpty(object({ families: required(withDefault([], read)) }));

const ParentLinks = parentsIn(array(FamilyParentLink));
const ChildLinks = familiesIn(array(FamilyChildLink));
export const SentRequests = familiesIn(array(SentRequest));

type UserId = number | undefined;

export const pendingRequestsKey = (userId: UserId) => userPath(userId, API_ENDPOINTS.getPendingRequests);
export const sentRequestsKey = (userId: UserId) => userPath(userId, API_ENDPOINTS.getSentRequestsPending);
export const childrenKey = (userId: UserId) => userPath(userId, API_ENDPOINTS.getChildren);
export const parentsKey = (userId: UserId) => userPath(userId, API_ENDPOINTS.getParents);

/** People who want to see this customer's holdings. */
export function useGetPendingRequests(userId: UserId) {
  const { data: pendingRequests, ...status } = useApiQuery({ path: pendingRequestsKey(userId) }, ParentLinks);
  return { pendingRequests, ...status };
}

/** People whom this customer has asked for access to their holdings. */
export function useGetSentRequestsPending(userId: UserId) {
  const { data: sentRequests, ...status } = useApiQuery({ path: sentRequestsKey(userId) }, SentRequests);
  return { sentRequests, ...status };
}

/** People who can already see this customer's holdings. */
export function useGetParents(userId: UserId) {
  const { data: parents, ...status } = useApiQuery({ path: parentsKey(userId) }, ParentLinks);
  return { parents, ...status };
}

/** Family members whose holdings this customer can see. */
export function useGetChildren(userId: UserId) {
  const { data: children, ...status } = useApiQuery({ path: childrenKey(userId) }, ChildLinks);
  return { children, ...status };
}
