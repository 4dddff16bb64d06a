import { useRef } from 'react';
import { createNomineeDetails, getNomineeDetails, updateNomineeDetails } from '#/bank/nominees/api';
import type { InvestorNominee, NomineeToSend } from '#/bank/nominees/types';
import { ensureMade } from '#/core/http/ensureMade';
import { currentAccountId } from '#/core/user/account';
import { compareTwoStrings } from '#/core/validation/checks';

/**
 * Adds a nominee only once, however often it is retried (idempotent). When the bank's answer is lost, its list of
 * nominees shows whether they were added. `before` is that list from when the form opened.
 */
export function useAddNominee(before: InvestorNominee[], isIdentityRequired: boolean) {
  const isRetry = useRef(false);
  const findAdded = async ({ name }: NomineeToSend) => {
    const now = await getNomineeDetails(currentAccountId(), true);
    const isNew = ({ nomineeId }: InvestorNominee) => !before.some(one => one.nomineeId === nomineeId);
    // The bank may write names in capitals.
    return now.find(one => compareTwoStrings(one.name, name) && isNew(one));
  };
  return async (nominee: NomineeToSend) => {
    const added = isRetry.current ? await findAdded(nominee) : undefined;
    // The nominee exists already. The form may have been changed since, so they are updated.
    if (added) return updateNomineeDetails(added, nominee, isIdentityRequired);
    isRetry.current = true;
    await ensureMade(
      () => createNomineeDetails(nominee),
      async () => Boolean(await findAdded(nominee)),
    );
  };
}
