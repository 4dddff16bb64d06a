import { useRequests } from '../session/useRequests';
import { LinkedAccountBuilder } from '../socket/builders';
import { Urns } from '../socket/urns';
import { useAppContext } from '../state/AppContext';
import { checkApprovedAccounts, getUniqueAccounts } from './accounts';
import { accountsIn } from './accountsIn';
import { type AggregatorAccount, LinkedAccount } from './types';

/**
 * Returns a function that loads the customer's linked accounts, and marks those with consent. It resolves with null if
 * the request was refused, and with undefined if there is no answer.
 */
export function useLinkedAccounts() {
  const { user, approvedAccounts } = useAppContext();
  const { sendRequest } = useRequests();
  return async (): Promise<AggregatorAccount[] | null | undefined> => {
    const message = new LinkedAccountBuilder(user.sessionId).setUserID(user.id).build();
    const reply = await sendRequest(message, [Urns.userLinkedAccount]);
    const linked = accountsIn(reply, 'LinkedAccounts', LinkedAccount);
    // An account may have been linked twice, for example because the first answer was lost.
    return linked && getUniqueAccounts(checkApprovedAccounts(linked, approvedAccounts));
  };
}
