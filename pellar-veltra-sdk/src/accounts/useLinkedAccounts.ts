import { array } from '#/core/schema';
import { useRequests } from '../session/useRequests';
import { LinkedAccountBuilder } from '../socket/builders';
import { Urns } from '../socket/urns';
import { useAppContext } from '../state/AppContext';
import { checkApprovedAccounts } from './accounts';
import { type AggregatorAccount, LinkedAccount } from './types';

/**
 * Returns a function that loads the customer's linked accounts, and marks those with consent. It resolves with
 * undefined if there is no answer.
 */
export function useLinkedAccounts() {
  const { user, approvedAccounts } = useAppContext();
  const { sendRequest } = useRequests();
  return async (): Promise<AggregatorAccount[] | undefined> => {
    const message = new LinkedAccountBuilder(user.sessionId).setUserID(user.id).build();
    const reply = await sendRequest(message, [Urns.userLinkedAccount]);
    if (!reply) return undefined;
    const { status, LinkedAccounts } = reply.payload;
    const linked = status === 'SUCCESS' ? array(LinkedAccount)(LinkedAccounts) : undefined;
    return checkApprovedAccounts(linked ?? [], approvedAccounts);
  };
}
