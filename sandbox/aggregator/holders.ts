import { bank, nextId, serviceState } from '../bank.ts';
import { type Account, accountsAt, providerOf } from './banks.ts';

export interface LinkedAccount extends Account {
  linkRefNumber: string;
  fipId: string;
  fipName: string;
}

/** A person at the aggregator, with their linked accounts and consents. */
export interface Holder {
  linked: LinkedAccount[];
  /** The references of linked accounts. */
  approved: string[];
}

const link = (fipId: string, account: Account): LinkedAccount => ({
  ...account,
  linkRefNumber: `LINK-${account.accRefNumber}`,
  fipId,
  fipName: providerOf(fipId)?.fipName ?? '',
});

/** The first accounts of a bank, linked. */
function linksAt(fipId: string, count: number) {
  const provider = providerOf(fipId);
  return provider
    ? accountsAt(provider)
        .slice(0, count)
        .map(account => link(fipId, account))
    : [];
}

const allApproved = (linked: LinkedAccount[]) => ({ linked, approved: linked.map(one => one.linkRefNumber) });

/** What some customers have already done at the aggregator. All others are new there. */
const SEEDS: Record<string, () => Holder> = {
  // Two banks, with three accounts to approve and one approved. Both banks have an account with the same masked number.
  FULL: () => ({
    linked: [...linksAt('VELTRA-FIP', 2), ...linksAt('INDUS-FIP', 2)],
    approved: ['LINK-VELTRA-FIP-ACC-2'],
  }),
  BIRTHDAY: () => allApproved([...linksAt('VELTRA-FIP', 3), ...linksAt('NORTHGATE-FIP', 1)]),
  BIG: () => ({ linked: linksAt('TWELVE-FIP', 11), approved: [] }),
};

export const holderOf = (mobile: string) =>
  serviceState<Holder>('holder', mobile, () => {
    const key = bank.customers.find(({ phone }) => phone === mobile)?.key ?? '';
    return SEEDS[key]?.() ?? { linked: [], approved: [] };
  });

/** Links accounts that have been confirmed. Those that are linked already keep their reference. */
export function linkAccounts(mobile: string, fipId: string, accounts: Account[]) {
  const { linked } = holderOf(mobile);
  return accounts.map(account => {
    const existing = linked.find(one => one.fipId === fipId && one.accRefNumber === account.accRefNumber);
    const linkedAccount = existing ?? { ...link(fipId, account), linkRefNumber: `LINK-${nextId()}` };
    if (!existing) linked.push(linkedAccount);
    return { accRefNumber: linkedAccount.accRefNumber, linkRefNumber: linkedAccount.linkRefNumber };
  });
}

/** A consent that can be requested once. */
interface ConsentHandle {
  mobile: string;
  template: string;
  isUsed: boolean;
}

export const consentHandles = () =>
  serviceState<Map<string, ConsentHandle>>('consentHandles', 'all', () => new Map());
