import { withTimeout } from '#/core/clock';
import { customerApi } from '#/core/http/customerApi';
import { ensureMade } from '#/core/http/ensureMade';
import { rethrowIfSignedOut } from '#/core/http/failure';
import { expectDone, parseResponse } from '#/core/http/parseResponse';
import { array, defaultToEmpty, object, required, withDefault } from '#/core/schema';
import { userPath } from '#/core/user/userPath';
import { SentRequests, sentRequestsKey } from './queries';
import { FamilyChildLink, FamilyParentLink, REQUEST_STATUS } from './types';

// In each link, the parent can see the child's holdings. Every call fails unless the bank has really made the change.

const postChange = async (userId: number, endpoint: string, body: object) =>
  expectDone(await customerApi.post(userPath(userId, endpoint), body));

/** Answers the request of a parent. */
export const approveRejectFamilyRequest = (userId: number, parentId: number, isApproved: boolean) =>
  postChange(userId, 'approveRejectFamilyRequest', { parentId, isApproved });

/** Cancels a request, or removes a member from the customer's family. */
export const removeChildMember = (userId: number, childId: number) =>
  postChange(userId, 'removeChild', { childId });

/** Leaves the family of a parent. */
export const exitParentFromFamilyRequest = (userId: number, parentId: number) =>
  postChange(userId, 'removeParent', { parentId });

/** The people whose answer the customer is waiting for. */
async function fetchPendingInvitees(userId: number) {
  const { families } = parseResponse(await customerApi.get(sentRequestsKey(userId)), SentRequests);
  return families
    .filter(({ familyRequestStatus }) => familyRequestStatus === REQUEST_STATUS.pending)
    .map(({ childId }) => childId);
}

/**
 * Invites the customer with this id into the family. If the answer gets lost, the list of requests shows whether it was
 * sent.
 */
export async function addFamilyMember(userId: number, userCode: string) {
  const before = await withTimeout(fetchPendingInvitees(userId)).catch(rethrowIfSignedOut);
  const isMade = async () => (await fetchPendingInvitees(userId)).some(id => before?.includes(id) === false);
  await ensureMade(() => postChange(userId, 'sendRequestforFamilyAddition', { userCode }), isMade);
}

// A missing list, or an empty body, means that there is nobody.
const People = defaultToEmpty(
  object({
    parents: required(withDefault([], array(FamilyParentLink))),
    families: required(withDefault([], array(FamilyChildLink))),
  }),
);

/** Whether a list of relatives or requests contains a person. Fails if the list can't be read. */
export async function hasPerson(path: string, id: number) {
  const { parents, families } = parseResponse(await customerApi.get(path), People);
  return parents.some(({ parentId }) => parentId === id) || families.some(({ childId }) => childId === id);
}
