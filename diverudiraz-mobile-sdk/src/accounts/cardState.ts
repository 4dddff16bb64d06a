import { CONSENT_STATUS } from '../settings/constants';
import type { LinkedAccount } from './types';

const { PENDING, EXPIRED, ACTIVE } = CONSENT_STATUS;

/** How an account's card shows it together with what is held under it. */
export function cardState(account: LinkedAccount) {
  const {
    status: own = '',
    updated,
    recordUpdatedDate,
    dataFetchStatus,
    associatedFiAccounts = [],
  } = account;
  let status: string = own === PENDING || own === EXPIRED ? own : ACTIVE;
  let date = recordUpdatedDate;
  for (const held of associatedFiAccounts) {
    const both = [own, held.status];
    if (both.includes(EXPIRED)) status = EXPIRED;
    else if (both.includes(PENDING)) status = PENDING;
    if (!updated || !held.updated) date = updated ? held.recordUpdatedDate : recordUpdatedDate;
  }
  return {
    status,
    recordUpdatedDate: date,
    enableRefreshButton: [account, ...associatedFiAccounts].some(one => one.enableRefreshButton),
    dataFetchStatus,
  };
}

/** The link by which the account is found: its own, or the first of what is held under it. */
export const linkOf = ({ linkRefNo, associatedFiAccounts = [] }: LinkedAccount) =>
  linkRefNo ?? associatedFiAccounts[0]?.linkRefNo;

/** What a manual refresh asks for: everything of the account that isn't current. */
export function outdatedLinks(account: LinkedAccount) {
  const { updated, associatedFiAccounts = [] } = account;
  const held = associatedFiAccounts.filter(one => !one.updated).map(({ linkRefNo }) => linkRefNo);
  const own = linkOf(account);
  return updated || !own || held.includes(own) ? held : [...held, own];
}
