/*
 * Checks that the figures in the passbook's replies agree with each other, and that new deposits
 * and newly linked accounts show up in them. The requests go straight to the routers, without a
 * server. Before each test a new session is opened for customer 101, and both the reading and the
 * linking helper send its token. Most tests start from the dashboard, and some take link numbers
 * from it to ask for the details.
 */
import { consentHandles } from '../../aggregator/holders.ts';
import { openSession } from '../../bank.ts';
import { moveMoney } from '../../records/deposits.ts';
import { portfolioOf } from '../../records/portfolio.ts';
import { consent } from './consent.ts';
import { passbook } from './passbook.ts';

/**
 * The last three full months as numbers from 1 to 12, without the current one. Adding 12 keeps the
 * remainder from going negative: in January, getMonth() is 0 and the list is 12, 11, 10.
 */
const months = [1, 2, 3].map(ago => ((new Date().getMonth() - ago + 12) % 12) + 1);

/**
 * Sends a POST if there is a body and a GET otherwise. It returns only the payload, so a refusal
 * shows up as a missing field in the test and not as a status.
 */
async function ask(path: string, body?: object) {
  const reply = await passbook.request(path, {
    method: body ? 'POST' : 'GET',
    body: body && JSON.stringify(body),
    headers: { 'x-auth-kelvane': `Bearer ${token}` },
  });
  return (await reply.json()).payload;
}

let token = '';
beforeEach(() => {
  token = openSession(101).appAccessToken;
});

/** Every page of a list. */
async function all<T>(load: (page: number) => Promise<{ rows: T[]; hasNext: boolean }>) {
  const found: T[] = [];
  // hasNext starts as true so that page 0 is asked for in any case. The loop relies on the last
  // page saying that nothing follows.
  for (let page = 0, hasNext = true; hasNext; page++) {
    const reply = await load(page);
    found.push(...reply.rows);
    hasNext = reply.hasNext;
  }
  return found;
}

/**
 * Rounds to two decimals, since adding fractions leaves a tiny rest: 0.1 + 0.2 gives
 * 0.30000000000000004, which becomes 0.3 here and can be compared with toBe.
 */
const total = (values: number[]) => Math.round(values.reduce((sum, value) => sum + value, 0) * 100) / 100;

test('the figures add up from the net worth down to the single transaction', async () => {
  const { netWorth, accounts } = await ask('/passbook/v3/dashboard');
  expect(total(accounts.map((one: { totalBalance: number }) => one.totalBalance))).toBe(netWorth);
  const details = accounts.flatMap((one: { accountSubType: { accountDetail: object[] }[] }) =>
    one.accountSubType.flatMap(({ accountDetail }) => accountDetail),
  );
  expect(total(details.map(({ balance }: { balance: number }) => balance))).toBe(netWorth);

  const lstLinkRefNumber = [details[0].linkRefNo];
  const query = { lstLinkRefNumber, bankCode: 'ALL', year: 2024, months };
  // The credit and debit totals cover all pages, so one reply is enough to compare them with the
  // collected rows.
  const first = await ask('/passbook/v2/transaction-detail', { ...query, pageNumber: 0 });
  const rows = await all(async page => {
    const { transactions, hasNext } = await ask('/passbook/v2/transaction-detail', {
      ...query,
      pageNumber: page,
    });
    return { rows: transactions as { txnId: string; amount: number; type: string }[], hasNext };
  });
  // With ten rows a page, more than 60 rows need at least seven pages, so the paging is really put
  // to the test. The set of ids then shows that no row comes twice.
  expect(rows.length).toBeGreaterThan(60);
  expect(new Set(rows.map(({ txnId }) => txnId)).size).toBe(rows.length);
  const { credit, debit } = first.accountCreditDebitResponseDTO;
  // Returning an empty array from flatMap drops the row, so this filters and picks the amount in
  // one step.
  expect(total(rows.flatMap(({ type, amount }) => (type === 'DEBIT' ? amount : [])))).toBe(debit);
  expect(total(rows.flatMap(({ type, amount }) => (type === 'CREDIT' ? amount : [])))).toBe(credit);
});

test('holdings of both kinds add up to the demat account, and its sectors to 100%', async () => {
  const { accounts } = await ask('/passbook/v3/dashboard');
  const [account] = accounts[1].accountSubType[0].accountDetail;
  // The holdings can be spread over several links: the account's own and those of the accounts
  // associated with it.
  const links = [
    account.linkRefNo,
    ...account.associatedFiAccounts.map((one: { linkRefNo: string }) => one.linkRefNo),
  ];
  const values = await Promise.all(
    ['EQUITIES', 'ETF'].map(fiType =>
      all(async pageNumber => {
        const query = { linkRefNumberList: links, fiType, pageNumber, fetchHolderDetails: false };
        const { holdingDetails, hasNext } = await ask('/passbook/v2/investment/holdings', query);
        return { rows: holdingDetails.holdings as { currentValue: number }[], hasNext };
      }),
    ),
  );
  expect(total(values.flat().map(({ currentValue }) => currentValue))).toBe(account.balance);
  const sectors = await ask('/passbook/v2/equities/sector-allocation', { linkRefNumbers: links });
  expect(total(sectors.map((one: { valuePercentage: number }) => one.valuePercentage))).toBe(100);
});

const savingsBalances = async (): Promise<number[]> => {
  const { accounts } = await ask('/passbook/v3/dashboard');
  return accounts[0].accountSubType[0].accountDetail.map(({ balance }: { balance: number }) => balance);
};

test('a deposit lowers the balance of the account that it is paid from', async () => {
  const [before] = await savingsBalances();
  moveMoney(portfolioOf(101), -5000);
  expect((await savingsBalances())[0]).toBe(before - 5000);
});

/** Reports accounts that the customer has just agreed to share. */
async function link(...accounts: { fipId: string; fiType: string }[]) {
  const report = accounts.map(account => {
    const { fipId } = account;
    // The id of the bank serves as consent handle and as link number, so two accounts of the same
    // bank in one call would share both.
    consentHandles().set(fipId, { mobile: '', template: '', isUsed: true });
    const ids = { consentHandle: fipId, linkRefNumber: fipId };
    return { ...ids, accType: 'SAVINGS', maskedAccNumber: 'XXXXXX4101', ...account };
  });
  await consent.request('/v1/account/data/onboard', {
    method: 'PUT',
    body: JSON.stringify(report),
    headers: { 'x-auth-kelvane': `Bearer ${token}` },
  });
}

test('accounts at two banks differ, even if their numbers end in the same digits', async () => {
  await link({ fipId: 'INDUS-FIP', fiType: 'DEPOSIT' }, { fipId: 'NILGIRI-FIP', fiType: 'DEPOSIT' });
  // Relies on newly linked accounts coming last in the list. Both have the same masked number, so
  // only the bank tells them apart.
  const [one, other] = (await savingsBalances()).slice(-2);
  expect(one).not.toBe(other);
});

test('an account that was linked for its ETFs shows no shares', async () => {
  await link({ fipId: 'CDSLFIP', fiType: 'ETF' });
  const { accounts } = await ask('/passbook/v3/dashboard');
  const account = accounts[1].accountSubType[0].accountDetail.at(-1);
  // toMatchObject also compares the length of arrays, so the ETF link has to be the only
  // associated one. The account's own link number stays undefined, as no shares were linked.
  expect(account).toMatchObject({ associatedFiAccounts: [{ fiType: 'ETF' }] });
  expect(account.linkRefNo).toBeUndefined();
});
