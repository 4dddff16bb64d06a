import { approveRejectFamilyRequest, hasPerson } from './api';
import { changeLists } from './changeLists';
import { parentsKey, pendingRequestsKey } from './queries';

/** Lets a parent see the customer's holdings, or doesn't. False when the bank hasn't taken the answer. */
export const answerRequest = (userId: number, parentId: number, isApproved: boolean) =>
  changeLists(
    () => approveRejectFamilyRequest(userId, parentId, isApproved),
    [pendingRequestsKey(userId), ...(isApproved ? [parentsKey(userId)] : [])],
    async () =>
      isApproved
        ? hasPerson(parentsKey(userId), parentId)
        : !(await hasPerson(pendingRequestsKey(userId), parentId)),
  );
