import { nextId, serviceState } from '../bank.ts';
import type { Customer } from '../customers.ts';
import { type LinkSeed, passbooks } from '../data/passbooks.ts';
import { type Share, shares } from '../data/shares.ts';
import { purchases, type SpendCategory, type Standing, standing } from '../data/spending.ts';
import { daysOfMonth, momentText, monthStart, today } from './daysInIndia.ts';
import { sum, twoDecimals } from './figures.ts';
import { portfolioOf } from './portfolio.ts';
import { seededRandom } from './seededRandom.ts';
import { priceOf } from './shares.ts';

/** An account that a customer lets the passbook read. */
export interface PassbookAccount extends LinkSeed {
  /** The link of a bank account, or of the shares in a demat account. */
  linkRefNo?: string;
  fundLinkRefNos: string[];
  refreshedAt: number;
  /** The current balance of a bank account. */
  balance: number;
}

/** A transaction on a bank account. */
export interface BankEntry {
  txnId: string;
  linkRefNo: string;
  day: number;
  minute: number;
  narration: string;
  /** Negative for payments. */
  amount: number;
  category?: SpendCategory;
  isLoan?: boolean;
}

/** A purchase of shares or funds. The units are negative for a sale. */
interface Trade {
  txnId: string;
  linkRefNo: string;
  day: number;
  minute: number;
  share: Share;
  units: number;
}

interface Passbook {
  accounts: PassbookAccount[];
  isWaiting?: boolean;
}

/** The balances of accounts that don't set their own. */
const BALANCES = { salary: 299_391.55, household: 24_656.9, business: 378_013, quiet: 12_500 };

const linked = (seed: LinkSeed): PassbookAccount => {
  const isDemat = seed.type === 'EQUITIES';
  return {
    balance: BALANCES[seed.pattern ?? 'quiet'],
    ...seed,
    linkRefNo: !isDemat || seed.sharesLinked || !seed.fundLinks ? `LR${nextId()}` : undefined,
    fundLinkRefNos: Array.from({ length: seed.fundLinks ?? 0 }, () => `LR${nextId()}`),
    refreshedAt: Date.now() - (seed.isUpdated === false ? 52 : 2) * 3_600_000,
  };
};

/** A customer's linked accounts. When they link another one, it is added here. */
export const passbookOf = ({ id, key }: Pick<Customer, 'id' | 'key'>) =>
  serviceState<Passbook>('passbook', id, () => {
    const { links = [], isWaiting } = passbooks[key] ?? {};
    const accounts = links.map(linked);
    // The account that orders are paid from is linked too, with the same balance.
    const orderAccount = accounts.find(({ fipId, type }) => fipId === 'VELTRA-FIP' && type === 'SAVINGS');
    const { account } = portfolioOf(id);
    if (orderAccount && account.bankAccountNo && account.bankBalance) {
      orderAccount.number = account.bankAccountNo;
      // Deposits change it.
      Object.defineProperty(orderAccount, 'balance', { get: () => account.bankBalance });
    }
    return { accounts, isWaiting };
  });

export function linkAccount(customer: Customer, seed: LinkSeed): PassbookAccount {
  const account = linked(seed);
  passbookOf(customer).accounts.push(account);
  return account;
}

/** The passbook has the transactions of these months, by how long ago they were. */
const MONTHS_AGO = [5, 4, 3, 2, 1, 0];
/** Every month has enough for three pages, even on its first day. */
const MIN_PER_MONTH = 24;

/** The entries up to today. At the start of a month, later ones are included, so that there is a list to show. */
const entriesUntilToday = <T extends { day: number }>(entries: T[], minimum: number): T[] => {
  const sorted = entries.sort((a, b) => a.day - b.day);
  return sorted.slice(0, Math.max(minimum, sorted.filter(({ day }) => day <= today()).length)).map(entry => ({
    ...entry,
    day: Math.min(entry.day, today()),
  }));
};

/** All transactions of a bank account, the oldest first. */
export function entriesOf({
  linkRefNo = '',
  number,
  pattern = 'quiet',
  status,
}: PassbookAccount): BankEntry[] {
  if (pattern === 'quiet') return [];
  const draw = seededRandom(number);
  const regular: Standing[] = standing[pattern];
  // After the end of a consent, there is no new data.
  const last = status === 'EXPIRED' || status === 'REVOKED' ? 3 : 0;
  return MONTHS_AGO.filter(ago => ago >= last).flatMap(ago => {
    const first = monthStart(ago);
    const length = monthStart(ago - 1) - first;
    const entry = (at: number, rest: Pick<BankEntry, 'narration' | 'amount' | 'category' | 'isLoan'>) => ({
      txnId: `${number.slice(-4)}-${first + at}-${Math.floor(draw() * 1e6)}`,
      linkRefNo,
      day: first + at,
      minute: 8 * 60 + Math.floor(draw() * 13 * 60),
      ...rest,
    });
    const standingEntries = regular.map(({ day, ...rest }) => entry(day - 1, rest));
    const count = pattern === 'business' ? 4 : MIN_PER_MONTH + Math.floor(draw() * 12);
    const others = Array.from({ length: count }, () => {
      const [narration, category, least, most] = purchases[Math.floor(draw() * purchases.length)];
      const amount = -twoDecimals(Math.round(least + draw() ** 2 * (most - least)));
      return entry(Math.floor(draw() * length), { narration, category, amount });
    });
    return entriesUntilToday([...standingEntries, ...others], ago ? 0 : MIN_PER_MONTH / 2);
  });
}

/** The balance of a bank account at the end of a day. */
export const balanceOf = (account: PassbookAccount, day = today()) =>
  twoDecimals(
    account.balance - sum(entriesOf(account).flatMap(entry => (entry.day > day ? entry.amount : []))),
  );

/** A link provides data on either shares or exchange-traded funds. */
const sharesOf = (fiType: Share['fiType']) => shares.filter(share => share.fiType === fiType);

/** The purchases and sales under a link, the oldest first. Customers with shares buy a few more every week. */
function tradesOf(linkRefNo: string, fiType: Share['fiType'], seed: string): Trade[] {
  const draw = seededRandom(seed);
  const [number] = seed.split('/');
  const available = sharesOf(fiType);
  // Each account holds some of the shares. All accounts of a customer together have every sector.
  const ownedShares = available.filter(
    (_, index) => fiType === 'ETF' || (index + seed.length + seed.charCodeAt(seed.length - 1)) % 4,
  );
  const unitsHeld = new Map<Share, number>();
  const trade = (day: number, share: Share, units: number) => {
    unitsHeld.set(share, (unitsHeld.get(share) ?? 0) + units);
    const minute = 9 * 60 + 15 + Math.floor(draw() * 375);
    return {
      txnId: `${number.slice(-4)}-${day}-${Math.floor(draw() * 1e6)}`,
      linkRefNo,
      day,
      minute,
      share,
      units,
    };
  };
  const start = monthStart(14);
  const first = ownedShares.map(share =>
    trade(start + Math.floor(draw() * 200), share, 5 + Math.floor(draw() * 40)),
  );
  const later = MONTHS_AGO.flatMap(ago => {
    const from = monthStart(ago);
    const length = monthStart(ago - 1) - from;
    const count = fiType === 'ETF' ? 3 : 12;
    const days = Array.from({ length: count }, () => from + Math.floor(draw() * length)).sort(
      (a, b) => a - b,
    );
    const trades = days.map(day => {
      const share = ownedShares[Math.floor(draw() * ownedShares.length)];
      const isSale = draw() < 0.2 && (unitsHeld.get(share) ?? 0) > 4;
      return trade(day, share, isSale ? -2 : 1 + Math.floor(draw() * 4));
    });
    return entriesUntilToday(trades, ago ? 0 : count / 2);
  });
  return [...first, ...later];
}

/** The links of a demat account that have data. */
export const accountLinksOf = ({ linkRefNo, fundLinkRefNos, number }: PassbookAccount) => [
  ...(linkRefNo ? [{ linkRefNo, fiType: 'EQUITIES' as const, seed: number }] : []),
  ...fundLinkRefNos.map((ref, index) => ({
    linkRefNo: ref,
    fiType: 'ETF' as const,
    seed: `${number}/${index}`,
  })),
];

export const allTradesOf = (account: PassbookAccount) =>
  accountLinksOf(account).flatMap(({ linkRefNo, fiType, seed }) =>
    account.pattern === 'quiet' ? [] : tradesOf(linkRefNo, fiType, seed),
  );

export interface ShareHolding {
  share: Share;
  units: number;
  currentValue: number;
  /** What was paid for it. */
  cost: number;
}

/** The holdings that follow from some trades, at the end of a day. */
export function holdingsFrom(trades: Trade[], day = today()): ShareHolding[] {
  const past = trades.filter(trade => trade.day <= day);
  return [...new Set(past.map(({ share }) => share))].flatMap(share => {
    const tradesOfShare = past.filter(trade => trade.share === share);
    const units = tradesOfShare.reduce((total, trade) => total + trade.units, 0);
    if (units <= 0) return [];
    const bought = tradesOfShare.filter(trade => trade.units > 0);
    const paid = sum(bought.map(trade => trade.units * priceOf(share, trade.day)));
    const average = paid / bought.reduce((total, trade) => total + trade.units, 0);
    return {
      share,
      units,
      currentValue: twoDecimals(units * priceOf(share, day)),
      cost: twoDecimals(units * average),
    };
  });
}

export const worthOf = (trades: Trade[], day = today()) =>
  sum(holdingsFrom(trades, day).map(({ currentValue }) => currentValue));

/**
 * Returns a function that checks whether a day is in one of the months. Each number stands for the latest such month
 * that has started.
 */
export function isWithin(months: number[]) {
  const days = new Set(months.flatMap(daysOfMonth));
  return ({ day }: { day: number }) => days.has(day);
}

export const timestampOf = ({ day, minute }: { day: number; minute: number }) => momentText(day, minute);
