/*
 * Shows the shares and funds in a customer's demat accounts: holdings, transactions, a trend of
 * the total value, and breakdowns by market cap and sector. Everything is derived from trades:
 * tradesUnder collects those under the requested links, holdingsFrom turns them into holdings, and
 * worthOf values them. Each helper starts from the caller's own accounts, so links of other
 * customers find nothing. Lists are filtered and sorted before pageAt cuts out a page.
 */
import dayjs from 'dayjs';
import { type Context, Hono } from 'hono';
import { bodyOf } from '../../bank.ts';
import { home } from '../../data/persons.ts';
import type { Share } from '../../data/shares.ts';
import { daysOfMonth, dayText, today } from '../../records/daysInIndia.ts';
import { percentages, sum, twoDecimals } from '../../records/figures.ts';
import {
  accountLinksOf,
  allTradesOf,
  holdingsFrom,
  isWithin,
  passbookOf,
  timestampOf,
  worthOf,
} from '../../records/passbook.ts';
import { priceOf, shareOf } from '../../records/shares.ts';
import { caller } from './caller.ts';
import { logoUrl } from './logoUrl.ts';
import { pageAt } from './pages.ts';

const dematAccountsOf = (c: Context) =>
  passbookOf(caller(c)).accounts.filter(({ type }) => type === 'EQUITIES');

/**
 * One matching link is enough to return the whole account, including what it holds under its other
 * links.
 */
const accountsUnder = (c: Context, links: string[]) =>
  dematAccountsOf(c).filter(account =>
    accountLinksOf(account).some(({ linkRefNo }) => links.includes(linkRefNo)),
  );

/**
 * Narrower than accountsUnder: a trade counts only if its own link was requested.
 */
const tradesUnder = (c: Context, links: string[]) =>
  dematAccountsOf(c)
    .flatMap(allTradesOf)
    .filter(({ linkRefNo }) => links.includes(linkRefNo));

/** The value of shares, grouped by a common property, in rupees and per cent. */
function grouped(trades: ReturnType<typeof tradesUnder>, by: (share: Share) => string) {
  const holdings = holdingsFrom(trades);
  const names = [...new Set(holdings.map(({ share }) => by(share)))];
  // Adds up the holdings that share a name; the empty array drops the others.
  const values = names.map(name =>
    sum(holdings.flatMap(({ share, currentValue }) => (by(share) === name ? currentValue : []))),
  );
  // Values and percentages match the names by position, so sorting has to wait until the three are
  // joined.
  const percentagesOfTotal = percentages(values);
  return names
    .map((name, index) => ({ name, value: values[index], percentage: percentagesOfTotal[index] }))
    .sort((a, b) => b.value - a.value);
}

/**
 * The total value of the demat accounts with these links. It includes shares and funds, even if a list only shows one
 * of them.
 */
const totalValue = (c: Context, links: string[]) =>
  sum(accountsUnder(c, links).map(account => worthOf(allTradesOf(account))));

/**
 * Describes the holder of the first matching account, even if the links belong to several.
 */
const holderDetails = (c: Context, links: string[]) => {
  const { name, email, pan, birthDate } = caller(c);
  const { addressLine1, addressLine2, addressLine3, city, pincode } = home;
  const [account] = accountsUnder(c, links);
  // Without a matching account, the personal details are still returned, with empty ids and the
  // status ACTIVE.
  const number = account?.number ?? '';
  // The first eight characters of the number are the dpId and the rest is the clientId:
  // 1234567890123456 gives 12345678 and 90123456. The PAN loses its first five characters, so
  // ABCDE1234F is shown as XXXXX1234F.
  return {
    dematId: number,
    dpId: number.slice(0, 8),
    clientId: number.slice(8),
    name,
    dob: dayjs(birthDate).format('DD MMM YYYY'),
    email,
    pan: `XXXXX${pan.slice(5)}`,
    address: `${addressLine1}, ${addressLine2}, ${addressLine3}, ${city} ${pincode}`,
    nominee: 'REGISTERED',
    status: account?.status ?? 'ACTIVE',
  };
};

/** Shares and exchange-traded funds in the linked demat accounts. */
export const equities = new Hono()
  .post('/passbook/v2/investment/holdings', async c => {
    const { linkRefNumberList, fiType, sector, fetchHolderDetails, pageNumber } = await bodyOf<{
      linkRefNumberList: string[];
      fiType: Share['fiType'];
      sector?: string;
      fetchHolderDetails: boolean;
      pageNumber: number;
    }>(c);
    const trades = tradesUnder(c, linkRefNumberList);
    // Kept apart from the list below, because the sectors offered as a filter come from here.
    // Otherwise, choosing one sector would remove the others from the choice.
    const ofKind = holdingsFrom(trades).filter(({ share }) => share.fiType === fiType);
    // filter makes a new array, so sorting leaves ofKind in its order.
    const holdings = ofKind
      .filter(({ share }) => !sector || share.sector === sector)
      .sort((a, b) => b.currentValue - a.currentValue);
    const { rows, hasNext } = pageAt(holdings, pageNumber);
    // Growth compares value and cost: 1000 for shares bought at 800 is an amount of 200 and 25 per
    // cent. The update time is the latest among the customer's demat accounts, whichever links
    // were requested; the 0 keeps the date valid if there are none.
    return c.json({
      success: true,
      payload: {
        holdingDetails: {
          holdings: rows.map(({ share, units, currentValue, cost }) => ({
            isin: share.isin,
            issuerName: share.issuerName,
            units,
            marketPrice: priceOf(share),
            currentValue,
            growth: {
              amount: twoDecimals(currentValue - cost),
              percentage: twoDecimals(((currentValue - cost) / cost) * 100),
            },
          })),
          holderDetails: fetchHolderDetails ? holderDetails(c, linkRefNumberList) : undefined,
          totalValue: totalValue(c, linkRefNumberList),
          recordUpdatedDate: new Date(
            Math.max(0, ...dematAccountsOf(c).map(({ refreshedAt }) => refreshedAt)),
          ).toISOString(),
        },
        filter: { sectors: [...new Set(ofKind.map(({ share }) => share.sector))].sort() },
        hasNext,
      },
    });
  })
  .post('/passbook/v2/equities/transactions', async c => {
    const { lstLinkRefNumber, months, pageNumber, fiType, isinNumber, txnSearchText } = await bodyOf<{
      lstLinkRefNumber: string[];
      months: number[];
      pageNumber: number;
      fiType: Share['fiType'];
      isinNumber?: string;
      txnSearchText?: string;
    }>(c);
    // Both sides are compared in lower case. Without a search text, every name matches.
    const searchText = txnSearchText?.toLowerCase() ?? '';
    // The newest trade comes first, and the minute decides between trades of the same day. The
    // order must be settled before paging, or pages could overlap.
    const trades = tradesUnder(c, lstLinkRefNumber)
      .filter(isWithin(months))
      .filter(({ share }) => share.fiType === fiType && (!isinNumber || share.isin === isinNumber))
      .filter(({ share }) => share.issuerName.toLowerCase().includes(searchText))
      .sort((a, b) => b.day - a.day || b.minute - a.minute);
    const { rows, hasNext } = pageAt(trades, pageNumber);
    // A sale has negative units, so the reply gives the absolute number and a type. The counts of
    // buy and sell orders cover all matching trades, not just this page.
    return c.json({
      success: true,
      payload: {
        transactions: rows.map(trade => ({
          txnId: trade.txnId,
          isin: trade.share.isin,
          isinDescription: trade.share.issuerName,
          units: Math.abs(trade.units),
          type: trade.units < 0 ? 'sell' : 'buy',
          valueDate: timestampOf(trade),
          txnDateTime: timestampOf(trade),
        })),
        hasNext,
        trades: {
          buyOrders: trades.filter(({ units }) => units > 0).length,
          sellOrders: trades.filter(({ units }) => units < 0).length,
        },
      },
    });
  })
  .post('/passbook/v2/equities/portfolio-trend', async c => {
    const { monthYears } = await bodyOf<{ monthYears: string[] }>(c);
    // The trend takes in all demat accounts of the caller; the request names no links.
    const trades = dematAccountsOf(c).flatMap(allTradesOf);
    // Just the first two characters of each entry are read, as the number of the month: “03” gives
    // 3. The comparison function is needed because sort would otherwise order the days as text.
    const days = monthYears.flatMap(month => daysOfMonth(Number(month.slice(0, 2)))).sort((a, b) => a - b);
    // Days still to come are left out. Each remaining day is valued separately, so the work grows
    // with days and trades.
    const payload = days
      .filter(day => day <= today())
      .map(day => ({ portfolioDate: dayText(day), value: worthOf(trades, day) }));
    // Without trades, the reply is an empty list and not a line of zeros.
    return c.json({ success: true, payload: trades.length ? payload : [] });
  })
  .post('/passbook/v2/equities/market-cap', async c => {
    const { linkRefNumbers } = await bodyOf<{ linkRefNumbers: string[] }>(c);
    // Shares and funds are grouped together here, as there is no filter by fiType.
    const payload = grouped(tradesUnder(c, linkRefNumbers), ({ cap }) => cap).map(
      ({ name, value, percentage }) => ({ marketCapCategory: name, value, capSharePercentage: percentage }),
    );
    return c.json({ success: true, payload });
  })
  .post('/passbook/v2/equities/sector-allocation', async c => {
    const { linkRefNumbers } = await bodyOf<{ linkRefNumbers: string[] }>(c);
    // Underscores are replaced after grouping, for display only. The value isn't sent, but the
    // sectors still arrive with the largest first.
    const payload = grouped(tradesUnder(c, linkRefNumbers), ({ sector }) => sector).map(
      ({ name, percentage }) => ({ sectorName: name.replaceAll('_', ' '), valuePercentage: percentage }),
    );
    return c.json({ success: true, payload });
  })
  .get('/cms/v1/equity/isin', c => {
    // Codes that shareOf doesn't know are dropped, including the empty one that results from a
    // missing parameter.
    const wanted = (c.req.query('ISINCodes') ?? '').split(',').filter(isin => shareOf(isin));
    return c.json(Object.fromEntries(wanted.map(isin => [isin, { content: logoUrl(c, isin) }])));
  });
