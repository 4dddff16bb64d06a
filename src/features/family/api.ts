import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';

/** In each link the parent sees the holdings of the child. Every call fails unless the bank has done what was asked. */
export const ofUser = (userId: number | undefined, endpoint: string) =>
  `UserManagement/AppUser/${userId}/${endpoint}`;

/** Answers the request of a parent. */
export const approveRejectFamilyRequest = async (userId: number, parentId: number, isApproved: boolean) =>
  bodyOf(await Api.post(ofUser(userId, 'approveRejectFamilyRequest'), { parentId, isApproved }));

/** Takes back a request, or takes a member out of the customer's family. */
export const removeChildMember = async (userId: number, childId: number) =>
  bodyOf(await Api.post(ofUser(userId, 'removeChild'), { childId }));

/** Leaves the family of a parent. */
export const exitParentFromFamilyRequest = async (userId: number, parentId: number) =>
  bodyOf(await Api.post(ofUser(userId, 'removeParent'), { parentId }));

/** Asks the customer with this id to join the family. */
export const addFamilyMember = async (userId: number, userCode: string) =>
  bodyOf(await Api.post(ofUser(userId, 'sendRequestforFamilyAddition'), { userCode }));
