import { CONSENT_STATUS } from '../settings/constants';
import type { LinkedAccount } from './types';

const { PENDING, EXPIRED, ACTIVE } = CONSENT_STATUS;

/** What an account's card shows: the state of the account combined with that of the funds in it. */
export function cardState(account: LinkedAccount) {
  const {
    status: accountStatus = '',
    updated,
    recordUpdatedDate,
    dataFetchStatus,
    associatedFiAccounts = [],
  } = account;
  let status: string = accountStatus === PENDING || accountStatus === EXPIRED ? accountStatus : ACTIVE;
  let date = recordUpdatedDate;
  // The last fund that is expired or pending decides.
  for (const fund of associatedFiAccounts) {
    const statuses = [accountStatus, fund.status];
    if (statuses.includes(EXPIRED)) status = EXPIRED;
    else if (statuses.includes(PENDING)) status = PENDING;
    if (!updated || !fund.updated) date = updated ? fund.recordUpdatedDate : recordUpdatedDate;
  }
  return {
    status,
    recordUpdatedDate: date,
    enableRefreshButton: [account, ...associatedFiAccounts].some(one => one.enableRefreshButton),
    dataFetchStatus,
  };
}

/** The link that identifies the account: its own, or that of the first fund in it. */
export const linkOf = ({ linkRefNo, associatedFiAccounts = [] }: LinkedAccount) =>
  linkRefNo || associatedFiAccounts[0]?.linkRefNo;

/** The links that a manual refresh requests: those in the account whose data is out of date. */
export function outdatedLinks(account: LinkedAccount) {
  const { updated, associatedFiAccounts = [] } = account;
  const fundLinks = associatedFiAccounts.filter(one => !one.updated).map(({ linkRefNo }) => linkRefNo);
  const accountLink = linkOf(account);
  return updated || !accountLink || fundLinks.includes(accountLink) ? fundLinks : [...fundLinks, accountLink];
}
