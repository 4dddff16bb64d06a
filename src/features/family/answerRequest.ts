import { approveRejectFamilyRequest, hasPerson } from './api';
import { changeAndReload } from './changeAndReload';
import { parentsKey, pendingRequestsKey } from './queries';

/** Answers a parent's request to see the customer's holdings. False if the bank hasn't accepted the answer. */
export const answerRequest = (userId: number, parentId: number, isApproved: boolean) =>
  changeAndReload(
    () => approveRejectFamilyRequest(userId, parentId, isApproved),
    [pendingRequestsKey(userId), ...(isApproved ? [parentsKey(userId)] : [])],
    async () =>
      isApproved
        ? hasPerson(parentsKey(userId), parentId)
        : !(await hasPerson(pendingRequestsKey(userId), parentId)),
  );
