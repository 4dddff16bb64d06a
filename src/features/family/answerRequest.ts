import { approveRejectFamilyRequest, hasPerson } from './api';
import { changeAndReload } from './changeAndReload';
import { parentsKey, pendingRequestsKey } from './queries';

/** Answers a parent's request to see the customer's holdings. */
export const answerRequest = (userId: number, parentId: number, isApproved: boolean) =>
  changeAndReload(
    () => approveRejectFamilyRequest(userId, parentId, isApproved),
    [pendingRequestsKey(userId), parentsKey(userId)],
    async () => {
      // A request that is no longer open may have been accepted on another phone.
      const isInFamily = await hasPerson(parentsKey(userId), parentId);
      if (isApproved) return isInFamily;
      return !isInFamily && !(await hasPerson(pendingRequestsKey(userId), parentId));
    },
  );
