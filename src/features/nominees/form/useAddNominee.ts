import { useRef } from 'react';
import { createNomineeDetails, getNomineeDetails, updateNomineeDetails } from '#/bank/nominees/api';
import type { InvestorNominee, NomineeToSend } from '#/bank/nominees/types';
import { currentAccountId } from '#/core/account';
import { ensureMade } from '#/core/http/ensureMade';

/**
 * Adds one nominee, however often it is tried. When the bank's answer is lost, its list tells whether it has them.
 * `before`: who was there when the form opened.
 */
export function useAddNominee(before: InvestorNominee[], isIdentified: boolean) {
  const isAgain = useRef(false);
  const findAdded = async ({ name }: NomineeToSend) => {
    const now = await getNomineeDetails(currentAccountId(), true);
    return now.find(one => one.name === name && !before.some(({ nomineeId }) => nomineeId === one.nomineeId));
  };
  return async (nominee: NomineeToSend) => {
    const added = isAgain.current ? await findAdded(nominee) : undefined;
    // The form may have been changed since.
    if (added) return updateNomineeDetails(added, nominee, isIdentified);
    isAgain.current = true;
    await ensureMade(
      () => createNomineeDetails(nominee),
      async () => Boolean(await findAdded(nominee)),
    );
  };
}
