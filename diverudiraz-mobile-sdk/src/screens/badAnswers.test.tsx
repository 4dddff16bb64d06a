import { fireEvent, screen } from '@testing-library/react-native';
import { openPassbook } from '#/testing/passbook';
import { fault } from '#/testing/phone';
import { Screens } from '../navigation/Screens';
import { Urls } from '../settings/urls';

const stock = { isin: 'INE404T01032', issuerName: 'Triveni Software Ltd' };
const NO_TRANSACTIONS = 'No transactions to show for selected period';

type List = [open: () => Promise<unknown>, path: string, claim: string, mayBeEmpty?: boolean];

/**
 * Every list of the passbook has a line here: how to open it, the path that it requests, what it tells customers who
 * have nothing, and whether an empty payload means that they have nothing.
 */
const LISTS: Record<string, List> = {
  'bank transactions': [
    () => openPassbook('FULL', Screens.TRANSACTIONS, { subType: 'SAVINGS' }),
    Urls.getMultiTxnData,
    NO_TRANSACTIONS,
  ],
  holdings: [
    () => openPassbook('FULL', Screens.HOLDINGS_N_TRANSACTIONS),
    Urls.holdings,
    'No holdings to show',
    true,
  ],
  'trades of a stock': [
    () => openPassbook('FULL', Screens.PORTFOLIO_TRANSACTIONS, { stock, type: 'EQUITIES' }),
    Urls.equityTransactions,
    NO_TRANSACTIONS,
  ],
  'spends by category': [
    () => openPassbook('FULL', Screens.SPEND_ANALYSER_TABS),
    Urls.getTxnCategoryData,
    NO_TRANSACTIONS,
    true,
  ],
};

/** Unreadable entries, in the fields where the lists have theirs. */
const NOTHING = { transactions: [null] };

const USELESS: [status: number, body?: unknown][] = [
  [200, null],
  [200, {}],
  [200, []],
  [200, '<!doctype html><title>Welcome</title>'],
  [200, { success: false, message: 'Not now' }],
  [200, { success: true, payload: null }],
  [
    200,
    {
      success: true,
      payload: { ...NOTHING, transactionData: NOTHING, holdingDetails: { holdings: [null] } },
    },
  ],
  [500],
  [0],
];

const EMPTY_PAYLOAD = { success: true, payload: {} };

const FAILED = "Sorry! It's not you, it's the system";

test.each(Object.entries(LISTS))(
  '%s: an unusable answer shows as a failure, and can be retried',
  async (_, list) => {
    const [open, path, claim, mayBeEmpty] = list;
    const useless = mayBeEmpty ? USELESS : [...USELESS, [200, EMPTY_PAYLOAD] as const];
    for (const [status, body] of useless) fault(path, status, { body: body as object });
    await open();
    const notice = screen.queryByText('Okay');
    if (notice) await fireEvent.press(notice);
    for (const _answer of useless) {
      expect(await screen.findByText(FAILED)).toBeOnTheScreen();
      expect(screen.queryByText(claim)).toBeNull();
      await fireEvent.press(screen.getByText('Retry'));
    }
    expect(await screen.findAllByText(/^(UPI|ISIN: |Quantity : )/)).not.toHaveLength(0);
    expect(screen.queryByText(FAILED)).toBeNull();
  },
);

test.each(Object.entries(LISTS).filter(([, [, , , mayBeEmpty]]) => mayBeEmpty))(
  '%s: an empty payload means that there are none',
  async (_, [open, path, claim]) => {
    fault(path, 200, { body: EMPTY_PAYLOAD });
    await open();
    expect(await screen.findByText(claim)).toBeOnTheScreen();
  },
);
