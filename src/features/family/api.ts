import { errors } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf, expectDone } from '#/core/http/bodyOf';
import { list, record } from '#/core/records';
import { userPath } from '#/core/userPath';
import { FamilyChildLink, FamilyParentLink } from './types';

// In each link the parent sees the holdings of the child. Every call fails unless the bank has done what was asked.

/** Answers the request of a parent. */
export const approveRejectFamilyRequest = async (userId: number, parentId: number, isApproved: boolean) =>
  expectDone(await Api.post(userPath(userId, 'approveRejectFamilyRequest'), { parentId, isApproved }));

/** Takes back a request, or takes a member out of the customer's family. */
export const removeChildMember = async (userId: number, childId: number) =>
  expectDone(await Api.post(userPath(userId, 'removeChild'), { childId }));

/** Leaves the family of a parent. */
export const exitParentFromFamilyRequest = async (userId: number, parentId: number) =>
  expectDone(await Api.post(userPath(userId, 'removeParent'), { parentId }));

/** Asks the customer with this id to join the family. */
export const addFamilyMember = async (userId: number, userCode: string) =>
  expectDone(await Api.post(userPath(userId, 'sendRequestforFamilyAddition'), { userCode }));

const People = record({ parents: list(FamilyParentLink), families: list(FamilyChildLink) });

/** Whether one of the lists of relatives, or of requests, has somebody. Fails when it can't be read. */
export async function hasPerson(path: string, id: number) {
  const { parents, families } = bodyOf(await Api.get(path), People);
  const ids = parents?.map(({ parentId }) => parentId) ?? families?.map(({ childId }) => childId);
  if (!ids) throw new Error(errors.SomethingWentWrong);
  return ids.includes(id);
}
