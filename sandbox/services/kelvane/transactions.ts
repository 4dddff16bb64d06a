/*
 * Answers the passbook's questions about bank transactions: lists in pages, spending by category,
 * credits and debits by month, and averages for the menu. The routes start from the entries of the
 * caller's bank accounts, narrow them down and add them up. In an entry, the sign of the amount
 * tells the direction. The replies have positive amounts and, in the lists, a type instead.
 */
import { type Context, Hono } from 'hono';
import { bodyOf } from '../../bank.ts';
import { type SpendCategory, spendCategories } from '../../data/spending.ts';
import { monthOf } from '../../records/daysInIndia.ts';
import { sum } from '../../records/figures.ts';
import {
  type BankEntry,
  balanceOf,
  entriesOf,
  isWithin,
  passbookOf,
  timestampOf,
} from '../../records/passbook.ts';
import { caller } from './caller.ts';
import { pageAt } from './pages.ts';

/**
 * The minute only decides between entries of the same day, when the difference in days is 0.
 */
const newestFirst = (a: BankEntry, b: BankEntry) => b.day - a.day || b.minute - a.minute;

const bankAccountsOf = (c: Context) =>
  passbookOf(caller(c)).accounts.filter(({ type }) => type !== 'EQUITIES');

/** The transactions on the customer's bank accounts in these months, the newest first. */
const entriesIn = (c: Context, months: number[]) =>
  bankAccountsOf(c).flatMap(entriesOf).filter(isWithin(months)).sort(newestFirst);

/**
 * An entry of -32000 becomes an amount of 32000 with the type DEBIT.
 */
const row = (entry: BankEntry) => ({
  txnId: entry.txnId,
  linkRefNo: entry.linkRefNo,
  narration: entry.narration,
  amount: Math.abs(entry.amount),
  type: entry.amount < 0 ? 'DEBIT' : 'CREDIT',
  valueDate: timestampOf(entry),
  txnDateTime: timestampOf(entry),
});

const credited = (entries: BankEntry[]) => sum(entries.flatMap(({ amount }) => (amount > 0 ? amount : [])));
/**
 * Turns the sign round, so that the total of the payments is positive. Entries that don't match
 * add nothing.
 */
const debited = (entries: BankEntry[]) => sum(entries.flatMap(({ amount }) => (amount < 0 ? -amount : [])));

interface Period {
  months: number[];
  categoryType: string;
  pageNo: number;
}

const transactionPage = (entries: BankEntry[], page: number) => {
  const { rows, hasNext } = pageAt(entries, page);
  return { transactions: rows.map(row), hasNext };
};

/** Bank transactions, and the analysis of a customer's spending. */
export const transactions = new Hono()
  .post('/passbook/v2/transaction-detail', async c => {
    const { lstLinkRefNumber, pageNumber, months } = await bodyOf<{
      lstLinkRefNumber: string[];
      pageNumber: number;
      months: number[];
    }>(c);
    // The filtered entries are kept whole, because the totals below cover all of them and not just
    // the page that is sent.
    const entries = entriesIn(c, months).filter(({ linkRefNo }) => lstLinkRefNumber.includes(linkRefNo));
    return c.json({
      success: true,
      payload: {
        ...transactionPage(entries, pageNumber),
        accountCreditDebitResponseDTO: {
          credit: credited(entries),
          debit: debited(entries),
          lstLinkRefNumber,
        },
      },
    });
  })
  .post('/passbook/v2/split-analyzer', async c => {
    const { months, categoryType, pageNo } = await bodyOf<Period>(c);
    // Entries without a category are left out from the start, so ALL means all categorised entries
    // here, not all transactions.
    const spent = entriesIn(c, months).filter(({ category }) => category);
    // The chosen category only narrows the list. The values by category are worked out from spent,
    // so they stay the same whichever category is selected.
    const chosen = spent.filter(({ category }) => categoryType === 'ALL' || category === categoryType);
    const categories = Object.keys(spendCategories) as SpendCategory[];
    return c.json({
      success: true,
      payload: {
        transactionData: transactionPage(chosen, pageNo),
        // The reply always has all categories, since the app selects them by index.
        categoryData: spent.length
          ? categories.map(categoryType => ({
              categoryType,
              value: debited(spent.filter(({ category }) => category === categoryType)),
            }))
          : [],
      },
    });
  })
  .post('/passbook/v2/trend-analyzer', async c => {
    const { months, categoryType, pageNo } = await bodyOf<Period>(c);
    const all = entriesIn(c, months);
    // Any type other than CREDIT and DEBIT keeps all entries. As above, the choice affects the
    // list but not the figures by month.
    const chosen = all.filter(({ amount }) => {
      if (categoryType === 'CREDIT') return amount > 0;
      return categoryType === 'DEBIT' ? amount < 0 : true;
    });
    // If there are no entries at all, the chart is empty. Otherwise each requested month is
    // listed, and one without entries has zeros.
    const listedMonths = all.length ? months : [];
    return c.json({
      success: true,
      payload: {
        transactionData: transactionPage(chosen, pageNo),
        trendAnalyzer: listedMonths.map(monthNo => {
          const entriesOfMonth = all.filter(({ day }) => monthOf(day) === monthNo);
          return { monthNo, credit: credited(entriesOfMonth), debit: debited(entriesOfMonth) };
        }),
      },
    });
  })
  .get('/passbook/v1/rest/getMenuData/:mobile', c => {
    const customer = caller(c);
    // Requests for other phone numbers are refused.
    if (c.req.param('mobile') !== customer.phone)
      return c.json({ success: false, message: 'Not your number' });
    const accounts = bankAccountsOf(c);
    const entries = accounts.flatMap(entriesOf);
    // Counts the different months in which there are entries. Without entries the count is 0, and
    // the 1 avoids a division by zero.
    const months = new Set(entries.map(({ day }) => monthOf(day))).size || 1;
    // Credits of 300,000 over three months give 100,000. The balance below isn't divided, since it
    // is a sum of balances and not a flow.
    const monthly = (total: number) => Math.round(total / months);
    return c.json({
      success: true,
      menuEntities: [
        { type: 'MONTHLY_BALANCE', monthlyAvg: Math.round(sum(accounts.map(account => balanceOf(account)))) },
        { type: 'MONTHLY_CREDIT', monthlyAvg: monthly(credited(entries)) },
        { type: 'MONTHLY_DEBIT', monthlyAvg: monthly(debited(entries)) },
        { type: 'LOAN_EMI', monthlyAvg: monthly(debited(entries.filter(({ isLoan }) => isLoan))) },
      ],
    });
  });
