import { bank, nextId, remembered } from '../bank.ts';
import { type Account, accountsAt, providerOf } from './banks.ts';

export interface LinkedAccount extends Account {
  linkRefNumber: string;
  fipId: string;
  fipName: string;
}

/** A person at the aggregator: what they have linked, and what consent they have given for it. */
export interface Holder {
  linked: LinkedAccount[];
  /** Link references. */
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

const all = (linked: LinkedAccount[]) => ({ linked, approved: linked.map(one => one.linkRefNumber) });

/** What a customer of the sandbox has done at the aggregator before. Everybody else is new there. */
const SEEDS: Record<string, () => Holder> = {
  // Two banks, three accounts to approve and one approved; both banks have an account of the same masked number.
  FULL: () => ({
    linked: [...linksAt('VELTRA-FIP', 2), ...linksAt('INDUS-FIP', 2)],
    approved: ['LINK-VELTRA-FIP-ACC-2'],
  }),
  BIRTHDAY: () => all([...linksAt('VELTRA-FIP', 3), ...linksAt('NORTHGATE-FIP', 1)]),
  BIG: () => ({ linked: linksAt('TWELVE-FIP', 11), approved: [] }),
};

export const holderOf = (mobile: string) =>
  remembered<Holder>('holder', mobile, () => {
    const key = bank.customers.find(({ phone }) => phone === mobile)?.key ?? '';
    return SEEDS[key]?.() ?? { linked: [], approved: [] };
  });

/** Links accounts that were confirmed; each keeps the reference it has. */
export function linkAccounts(mobile: string, fipId: string, accounts: Account[]) {
  const { linked } = holderOf(mobile);
  return accounts.map(account => {
    const known = linked.find(one => one.fipId === fipId && one.accRefNumber === account.accRefNumber);
    const own = known ?? { ...link(fipId, account), linkRefNumber: `LINK-${nextId()}` };
    if (!known) linked.push(own);
    return { accRefNumber: own.accRefNumber, linkRefNumber: own.linkRefNumber };
  });
}

/** A consent that the bank may ask for once. */
interface ConsentHandle {
  mobile: string;
  template: string;
  isUsed: boolean;
}

export const consentHandles = () =>
  remembered<Map<string, ConsentHandle>>('consentHandles', 'all', () => new Map());
