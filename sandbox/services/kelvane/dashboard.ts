/*
 * Sums up a customer's linked accounts: net worth, growth since last month, and a breakdown by
 * class, type and account. Values aren't stored but computed for a given day by worthAt, which
 * group uses twice, for today and for 30 days ago. The manual refresh changes the same passbook
 * accounts that the dashboard reads, so the next call shows the new state.
 */
import { Hono } from 'hono';
import { bodyOf } from '../../bank.ts';
import { done } from '../../briefReplies.ts';
import { dayText, today } from '../../records/daysInIndia.ts';
import { sum, twoDecimals } from '../../records/figures.ts';
import { allTradesOf, balanceOf, type PassbookAccount, passbookOf, worthOf } from '../../records/passbook.ts';
import { caller } from './caller.ts';

/**
 * Counted in days, since days are plain numbers here.
 */
const MONTH = 30;

/** The change of a total since last month, in per cent. */
const growthOf = (now: number, before: number) => (before ? twoDecimals(((now - before) / before) * 100) : 0);

/**
 * An account without a status counts as active. A revoked one is still linked, so its value
 * remains in the totals.
 */
const isLinked = ({ status = 'ACTIVE' }: PassbookAccount) => status !== 'PENDING' && status !== 'FAILED';

/**
 * Demat accounts are valued by their trades, the others by their balance. Pending and failed
 * accounts are worth 0 but still appear in lists and counts.
 */
const worthAt = (account: PassbookAccount, day = today()) =>
  !isLinked(account)
    ? 0
    : account.type === 'EQUITIES'
      ? worthOf(allTradesOf(account), day)
      : balanceOf(account, day);

function row(account: PassbookAccount) {
  const { linkRefNo, fundLinkRefNos, fipId, number, status = 'ACTIVE', isUpdated = true } = account;
  // Shared with the funds below, which have links of their own but the status and refresh time of
  // their demat account. Refreshing is offered just for active accounts with outdated data.
  const state = {
    status,
    updated: isUpdated,
    recordUpdatedDate: new Date(account.refreshedAt).toISOString(),
    enableRefreshButton: status === 'ACTIVE' && !isUpdated,
  };
  return {
    ...state,
    linkRefNo,
    fipId,
    maskedAccountNo: `XXXXXX${number.slice(-4)}`,
    balance: worthAt(account),
    revokedDate: status === 'REVOKED' ? `${dayText(today() - 75)}T11:20:00+05:30` : undefined,
    dataFetchStatus: account.dataFetchStatus ?? 'FI',
    associatedFiAccounts: fundLinkRefNos.map(ref => ({ ...state, fiType: 'ETF', linkRefNo: ref })),
  };
}

function group(type: string, accounts: PassbookAccount[]) {
  const totalBalance = sum(accounts.map(account => worthAt(account)));
  // From 10,000 a month ago to 11,000 today is a growth of 10. If the earlier total was 0,
  // growthOf returns 0 and avoids a division by zero.
  const before = sum(accounts.map(account => worthAt(account, today() - MONTH)));
  return { type, count: accounts.length, totalBalance, growth: growthOf(totalBalance, before) };
}

/** A customer's linked accounts and their total value. */
export const dashboard = new Hono()
  .get('/passbook/v3/dashboard', c => {
    const { accounts } = passbookOf(caller(c));
    const classes = { DEPOSIT: ['SAVINGS', 'CURRENT'], INVESTMENT: ['EQUITIES'] };
    const all = group('ALL', accounts);
    // Without accounts, the date is left out: Math.max of nothing is -Infinity, and toISOString
    // would throw.
    return c.json({
      success: true,
      payload: {
        netWorth: all.totalBalance,
        growth: all.growth,
        recordUpdatedDate: accounts.length
          ? new Date(Math.max(...accounts.map(({ refreshedAt }) => refreshedAt))).toISOString()
          : undefined,
        accounts: Object.entries(classes).map(([type, kinds]) => {
          // Both classes are always listed, even with a count of 0.
          const accountsOfClass = accounts.filter(account => kinds.includes(account.type));
          return {
            ...group(type, accountsOfClass),
            comingSoon: false,
            accountSubType: kinds.flatMap(kind => {
              // A type without accounts is dropped, because flatMap removes the empty array.
              const ofKind = accountsOfClass.filter(account => account.type === kind);
              return ofKind.length ? { ...group(kind, ofKind), accountDetail: ofKind.map(row) } : [];
            }),
          };
        }),
      },
    });
  })
  /** In the sandbox, providers answer at once. */
  .post('/user-consent/v1/account/data/manual-refresh', async c => {
    const { linkRefNumbers } = await bodyOf<{ linkRefNumbers: string[] }>(c);
    for (const account of passbookOf(caller(c)).accounts) {
      // A fund's link refreshes the whole demat account to which it belongs. The fallback keeps
      // the list free of undefined if an account has no link of its own.
      const links = [account.linkRefNo ?? '', ...account.fundLinkRefNos];
      if (links.some(link => linkRefNumbers.includes(link)))
        Object.assign(account, { isUpdated: true, refreshedAt: Date.now(), dataFetchStatus: 'FI' });
    }
    return done(c);
  });
