/*
 * Builds a customer's demat statement from the securities in their portfolio. Each security is
 * turned into a holding and placed in the account whose index it names, next to that account's own
 * funds. The same summary function then runs per account and once more over all holdings together.
 * The time of the last pull is kept per customer in the service state, and the reported status is
 * worked out from it on each call.
 */
import dayjs from 'dayjs';
import type { DematAccount, DematHolding, DematHoldingStatement, DematSummary } from '#/features/demat/types';
import { serviceState } from '../bank.ts';
import type { Customer } from '../customers.ts';
import { dematAccounts } from '../data/dematAccounts.ts';
import { percentages, sum } from './figures.ts';
import { portfolioOf, type Security } from './portfolio.ts';

/**
 * Without units, the quantity is derived from the value at 125 a piece and is at least 1, so a
 * value of 10,000 gives 80. An id of 12 gives the ISIN INE000003721.
 */
const holdingOf = ({
  id,
  name,
  value,
  kind = 'EQ',
  units,
  balance = 'Free Balance',
}: Security): DematHolding => ({
  instrumentName: name,
  isin: `INE${String(id * 31).padStart(8, '0')}1`,
  accountType: balance,
  quantity: units ?? Math.max(1, Math.round(value / 125)),
  currentValue: value,
  sectp: kind,
});

/** Figures with the mutual funds, and without. */
function summaryOf(holdings: DematHolding[]): DematSummary {
  // A holding whose sectp is none of the three codes below counts in no total.
  const worth = (code: string) =>
    sum(holdings.filter(({ sectp }) => sectp === code).map(({ currentValue = 0 }) => currentValue));
  const [equity, other, funds] = [worth('EQ'), worth('OT'), worth('MF')];
  const [equityShare, otherShare, fundShare] = percentages([equity, other, funds]);
  // The shares are worked out again without the funds, so that they add up to 100 by themselves.
  // With 600, 200 and 200, equity has 60 per cent above and 75 here.
  const [equityAlone, otherAlone] = percentages([equity, other]);
  return {
    totalMktVal: sum([equity, other, funds]),
    totalMF: funds,
    totalEquity: equity,
    totalOther: other,
    mfPercentage: fundShare,
    equityPercentage: equityShare,
    otherPercentage: otherShare,
    totalMktVal_v1: sum([equity, other]),
    totalEquity_v1: equity,
    totalOther_v1: other,
    equityPercentage_v1: equityAlone,
    otherPercentage_v1: otherAlone,
  };
}

/** How long the depositories take to answer, in seconds. */
const PULL_DURATION = 5;

/** The customer's demat accounts. A forced refresh asks the depositories again, which takes a moment. */
export function dematStatementOf(customer: Customer, isForced: boolean): DematHoldingStatement {
  const { securities } = portfolioOf(customer.id);
  // The first call starts with a pull of three hours ago, so an unforced statement is complete at
  // once.
  const pull = serviceState('dematPull', customer.id, () => ({ at: dayjs().subtract(3, 'hour') }));
  // This changes the stored object, so later unforced calls also report the pull as in progress
  // until it is done.
  if (isForced) pull.at = dayjs();
  // Without securities there are no accounts. A customer with securities but no entry of their own
  // gets one account with the defaults.
  const accounts = securities ? (dematAccounts[customer.key] ?? [{}]) : [];
  const demats = accounts.map(({ holders = [], funds = [], pending = [] }, index): DematAccount => {
    const holdinglist = [
      ...securities!.filter(({ account = 0 }) => account === index).map(holdingOf),
      ...funds,
    ];
    return {
      dpId: `IN3005${13 + index}`,
      dematAcctNum: `${customer.id}${47_120 + index}`,
      depository: index ? 'CDSL' : 'NSDL',
      firstHolderName: customer.name,
      secondHolderName: holders[0],
      thirdHolderName: holders[1],
      holdinglist,
      pendingDematHoldingList: pending,
      summary: summaryOf(holdinglist),
    };
  });
  // Day.js cuts the difference to whole seconds, so 4.9 seconds still count as 4.
  const isPullDone = dayjs().diff(pull.at, 'second') >= PULL_DURATION;
  return {
    data: { summary: summaryOf(demats.flatMap(({ holdinglist = [] }) => holdinglist)), demats },
    latestDataPullDate: pull.at.format('DD MMM YYYY, h:mm A'),
    latestDataPullStatus: isPullDone ? 'success' : 'in progress',
  };
}
