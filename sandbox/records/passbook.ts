import { nextId, remembered } from '../bank.ts';
import type { Customer } from '../customers.ts';
import { type LinkSeed, passbooks } from '../data/passbooks.ts';
import { type Share, shares } from '../data/shares.ts';
import { purchases, type SpendCategory, type Standing, standing } from '../data/spending.ts';
import { chance } from './chance.ts';
import { daysOfMonth, momentText, monthStart, today } from './daysInIndia.ts';
import { sum, twoDecimals } from './figures.ts';
import { portfolioOf } from './portfolio.ts';
import { priceOf } from './shares.ts';

/** An account that a customer lets the passbook read. */
export interface LinkedAccount extends LinkSeed {
  /** One for a bank account, and for the shares of a demat account. */
  linkRefNo?: string;
  fundLinkRefNos: string[];
  refreshedAt: number;
  /** What stands on a bank account now. */
  balance: number;
}

/** Money that came or went. */
export interface BankEntry {
  txnId: string;
  linkRefNo: string;
  day: number;
  minute: number;
  narration: string;
  /** What left the account is negative. */
  amount: number;
  category?: SpendCategory;
  isLoan?: boolean;
}

/** Shares or funds that were bought; sold ones are negative. */
interface Trade {
  txnId: string;
  linkRefNo: string;
  day: number;
  minute: number;
  share: Share;
  units: number;
}

interface Passbook {
  accounts: LinkedAccount[];
  isWaiting?: boolean;
}

/** Where nothing else says what a customer has. */
const BALANCES = { salary: 299_391.55, household: 24_656.9, business: 378_013, quiet: 12_500 };

const linked = (seed: LinkSeed): LinkedAccount => {
  const isDemat = seed.type === 'EQUITIES';
  return {
    balance: BALANCES[seed.life ?? 'quiet'],
    ...seed,
    linkRefNo: !isDemat || seed.sharesLinked || !seed.fundLinks ? `LR${nextId()}` : undefined,
    fundLinkRefNos: Array.from({ length: seed.fundLinks ?? 0 }, () => `LR${nextId()}`),
    refreshedAt: Date.now() - (seed.isUpdated === false ? 52 : 2) * 3_600_000,
  };
};

/** What a customer has let the passbook read. Linking another account adds to it. */
export const passbookOf = ({ id, key }: Pick<Customer, 'id' | 'key'>) =>
  remembered<Passbook>('passbook', id, () => {
    const { links = [], isWaiting } = passbooks[key] ?? {};
    const accounts = links.map(linked);
    // The account that orders are paid from stands here too, with the same money on it.
    const own = accounts.find(({ fipId, type }) => fipId === 'VELTRA-FIP' && type === 'SAVINGS');
    const { bankAccountNo, bankBalance } = portfolioOf(id).account;
    if (own && bankAccountNo && bankBalance) {
      own.number = bankAccountNo;
      own.balance = bankBalance;
    }
    return { accounts, isWaiting };
  });

export function linkAccount(customer: Customer, seed: LinkSeed): LinkedAccount {
  const account = linked(seed);
  passbookOf(customer).accounts.push(account);
  return account;
}

/** The months that are kept, by how long ago they were. */
const MONTHS_AGO = [5, 4, 3, 2, 1, 0];
/** A month has at least three pages, also on its first day. */
const LEAST_A_MONTH = 24;

/** Those that have happened. On a month's first days what was to come happens at once, so that there is a list to see. */
const begun = <T extends { day: number }>(entries: T[], least: number): T[] => {
  const sorted = entries.sort((a, b) => a.day - b.day);
  return sorted.slice(0, Math.max(least, sorted.filter(({ day }) => day <= today()).length)).map(entry => ({
    ...entry,
    day: Math.min(entry.day, today()),
  }));
};

/** Everything on a bank account since the passbook reads it, the oldest first. */
export function entriesOf({ linkRefNo = '', number, life = 'quiet', status }: LinkedAccount): BankEntry[] {
  if (life === 'quiet') return [];
  const draw = chance(number);
  const regular: Standing[] = standing[life];
  // Nobody tells of an account whose consent is over.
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
    const standingOnes = regular.map(({ day, ...rest }) => entry(day - 1, rest));
    const count = life === 'business' ? 4 : LEAST_A_MONTH + Math.floor(draw() * 12);
    const others = Array.from({ length: count }, () => {
      const [narration, category, least, most] = purchases[Math.floor(draw() * purchases.length)];
      const amount = -twoDecimals(Math.round(least + draw() ** 2 * (most - least)));
      return entry(Math.floor(draw() * length), { narration, category, amount });
    });
    return begun([...standingOnes, ...others], ago ? 0 : LEAST_A_MONTH / 2);
  });
}

/** What stood on a bank account at the end of a day. */
export const balanceOf = (account: LinkedAccount, day = today()) =>
  twoDecimals(
    account.balance - sum(entriesOf(account).flatMap(entry => (entry.day > day ? entry.amount : []))),
  );

/** A link tells of shares, or of the exchange-traded funds. */
const sharesOf = (fiType: Share['fiType']) => shares.filter(share => share.fiType === fiType);

/** What was bought and sold under a link, the oldest first. Whoever holds shares buys a few more every week. */
function tradesOf(linkRefNo: string, fiType: Share['fiType'], seed: string): Trade[] {
  const draw = chance(seed);
  const [number] = seed.split('/');
  const on = sharesOf(fiType);
  // Each account holds some of them, one always of every sector taken together.
  const mine = on.filter(
    (_, place) => fiType === 'ETF' || (place + seed.length + seed.charCodeAt(seed.length - 1)) % 4,
  );
  const held = new Map<Share, number>();
  const trade = (day: number, share: Share, units: number) => {
    held.set(share, (held.get(share) ?? 0) + units);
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
  const first = mine.map(share =>
    trade(start + Math.floor(draw() * 200), share, 5 + Math.floor(draw() * 40)),
  );
  const later = MONTHS_AGO.flatMap(ago => {
    const from = monthStart(ago);
    const length = monthStart(ago - 1) - from;
    const count = fiType === 'ETF' ? 3 : 12;
    const days = Array.from({ length: count }, () => from + Math.floor(draw() * length)).sort(
      (a, b) => a - b,
    );
    const made = days.map(day => {
      const share = mine[Math.floor(draw() * mine.length)];
      const isSale = draw() < 0.2 && (held.get(share) ?? 0) > 4;
      return trade(day, share, isSale ? -2 : 1 + Math.floor(draw() * 4));
    });
    return begun(made, ago ? 0 : count / 2);
  });
  return [...first, ...later];
}

/** The links of a demat account that tell something. */
export const linksOf = ({ linkRefNo, fundLinkRefNos, number }: LinkedAccount) => [
  ...(linkRefNo ? [{ linkRefNo, fiType: 'EQUITIES' as const, seed: number }] : []),
  ...fundLinkRefNos.map((ref, place) => ({
    linkRefNo: ref,
    fiType: 'ETF' as const,
    seed: `${number}/${place}`,
  })),
];

export const allTradesOf = (account: LinkedAccount) =>
  linksOf(account).flatMap(({ linkRefNo, fiType, seed }) =>
    account.life === 'quiet' ? [] : tradesOf(linkRefNo, fiType, seed),
  );

export interface Holding {
  share: Share;
  units: number;
  currentValue: number;
  /** What was paid for it. */
  cost: number;
}

/** What trades add up to at the end of a day. */
export function holdingsFrom(trades: Trade[], day = today()): Holding[] {
  const past = trades.filter(trade => trade.day <= day);
  return [...new Set(past.map(({ share }) => share))].flatMap(share => {
    const own = past.filter(trade => trade.share === share);
    const units = own.reduce((total, trade) => total + trade.units, 0);
    if (units <= 0) return [];
    const bought = own.filter(trade => trade.units > 0);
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

/** Whether a day lies in one of the months, each taken as the latest that has begun. */
export function isWithin(months: number[]) {
  const days = new Set(months.flatMap(daysOfMonth));
  return ({ day }: { day: number }) => days.has(day);
}

export const whenOf = ({ day, minute }: { day: number; minute: number }) => momentText(day, minute);
