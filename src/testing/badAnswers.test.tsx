import { act, type RenderResult, screen } from '@testing-library/react-native';
import type { AxiosAdapter } from 'axios';
import { advanceClock } from '#/core/clock';
import { Api } from '#/core/http/Api';
import { RETRY_DELAY } from '#/core/queryClient';
import { useStore } from '#/core/store';
import { AnalyticsTab } from '#/features/dashboard/tabs/AnalyticsTab';
import { GoalsTab } from '#/features/dashboard/tabs/GoalsTab';
import { AccountScreen } from '#/features/more/AccountScreen';
import { crashReporter } from '#/platform/crashReporter';
import { bank } from '../../sandbox/bank';
import { depositOffers } from '../../sandbox/data/depositOffers';
import { changeCart, putIntoCart } from '../../sandbox/records/cart';
import { callsTo, fault, open, show, signIn, startAnew } from './phone';

const dashboardTab = (index: number) => () => {
  useStore.getState().setTabInitialValue(index);
  return open('dashboard');
};

/** Who has everything, if it is they who are signed in. */
const fullCustomer = () =>
  bank.customers.find(({ key, id }) => key === 'FULL' && id === useStore.getState().user?.id);

const filledCart = (screen: 'investment_cart_list' | 'investment') => () => {
  const owner = fullCustomer();
  if (owner) putIntoCart(owner, [{ fund: 'Bluechip', amount: 5000, day: 5 }]);
  return open('diy_journey', { screen });
};

const DEPOSIT = {
  id: 77,
  instrumentId: depositOffers[0].instrumentId,
  productId: 3,
  transactionTypeId: 73,
  totalAmount: 5000,
  config: {
    simulation: {
      finalInterest: { instrumentId: depositOffers[0].instrumentId, interestRate: 7.5, maturityAmount: 6210 },
    },
    user: { tenure: { year: 2, month: 11, day: 0 }, nominee: {} },
  },
};

const PLAN = { goal_amount: 1_000_000, target_months: 60, goal_name: 'Car' };

/** Every screen that reads from the bank has a line here: all that follows is tried on it. */
const SCREENS: Record<string, () => Promise<RenderResult>> = {
  Discover: () => open('landing'),
  'the More tab': () => show(<AccountScreen />),
  'the choice of an account': () => open('auth', { screen: 'ChooseAccount' }),
  'professional details': () => open('auth', { screen: 'professinalDetails' }),
  'the review of an account': () => open('auth', { screen: 'details_review' }),
  'the KYC': () => open('auth', { screen: 'etb_redirection', params: { stepperCount: 2 } }),
  'order history': () => open('order_history'),
  'systematic plans': () => open('sip_calendar'),
  'mutual fund holdings': () => open('dashboard_holdings', { screen: 'mutual_fund_holdings' }),
  'the funds of no goal': () =>
    open('untagged_journey', {
      screen: 'untagged_investment',
      params: { goalsListWithUnclassified: [{ id: 101000, type: 1, totalCurrentValue: 1000 }] },
    }),
  'a fund that is held': () => open('holding_details', { instrumentId: 1002 }),
  'the funds': () => open('diy_journey', { screen: 'filter' }),
  'new funds': () => open('diy_journey', { screen: 'nfo_tabs' }),
  'a fund': () => open('fund_details', { instrumentId: 1002 }),
  'the cart': filledCart('investment_cart_list'),
  'the cart of a goal': filledCart('investment'),
  'the reports': () => open('reports'),
  'earlier statements': () => open('reports', { screen: 'mf_central_cg_history' }),
  deposits: () => open('deposit'),
  'demat accounts': () => open('demat'),
  'the import of a statement': () => open('cas'),
  'the booking of a deposit': () => open('fd_journey'),
  'a deposit': () =>
    open('recurring_deposit', {
      depositDetails: { serviceProviderAccountId: '101501', instrumentBOSCode: 'FD_C', instrumentName: 'FD' },
    }),
  'the review of a deposit': () => {
    const owner = fullCustomer();
    if (owner) changeCart(owner, [DEPOSIT] as never);
    return open('fd_journey', { screen: 'review_order' });
  },
  'the form of a nominee': () => open('auth', { screen: 'cnuNominee' }),
  'the branch of an employee': () =>
    open('fd_journey', {
      screen: 'select_branch',
      params: {
        bankBranch: { state: 'Karnataka', city: 'BENGALURU', branch: { branchCode: '', branchName: '' } },
      },
    }),
  'a goal': () => open('goal_detail', { item: { id: 101002, type: 3, name: 'Dream Home' } }),
  'another goal for a holding': () =>
    open('select_goal', { holding: { instrumentId: 1002 }, goalItem: { id: 101002, type: 3 } }),
  'the goals of a holding': () =>
    open('sell_journey', {
      screen: 'select_goal',
      params: { holding: { instrumentId: 1002, serviceProviderAccountNumber: '9797291/13' } },
    }),
  'the purchase of a fund': () =>
    open('sip_amount_add_to_cart', {
      instrumentId: 1001,
      selectedItem: { instrumentId: 1001 },
      index: 1,
      cartType: 'diy',
    }),
  'the sale of a holding': () =>
    open('sell_journey', { screen: 'sell', params: { productData: { instrumentId: 1002 } } }),
  'the review of a sale': () =>
    open('sell_journey', {
      screen: 'review_sell',
      params: {
        fromInstrument: { instrumentId: 1002, serviceProviderAccountId: 101002, goalId: 101002, goalType: 3 },
        ...{ fromInsDetails: 'Aravalli Flexi Cap Fund', folio: '9797291/13', amount: '1000', unit: '' },
        ...{ isAllUnitsChecked: false, activeBtnIndex: 0 },
      },
    }),
  'the change of an order': () =>
    open('diy_journey', {
      screen: 'editPortfolio',
      params: { editData: { id: 1, instrumentId: 1001, transactionSubType: 2, totalAmount: 5000 } },
    }),
  'the customer’s details': () => open('account_postLogin', { screen: 'account_details' }),
  'the customer’s phones': () => open('account_postLogin', { screen: 'registered_devices' }),
  'the choice of notifications': () => open('account_postLogin', { screen: 'manage_notifications' }),
  'the family’s requests': () => open('my_families'),
  'the family’s wealth': () => open('family_wealth'),
  'the dashboard': dashboardTab(0),
  'its holdings': dashboardTab(2),
  'its goals': () => show(<GoalsTab />),
  'its analytics': () => show(<AnalyticsTab />),
  'the investment profiles': () =>
    open('risk_profile', { screen: 'select_risk_profile', params: { riskProfileName: 'Balanced' } }),
  'insurance products': () => open('insurance_details', { params: { item: { id: 1 }, selectedLobId: 1 } }),
  'the lines of insurance': () => open('account_postLogin', { screen: 'availableInsurancesList' }),
  'the questions that many ask': () => open('chat_search_screen'),
  'the articles': () => open('top_of_mind_pdf_list'),
  'the questions for a profile': () => open('risk_profile', { screen: 'evaluate_risk_profile' }),
  'the amounts for a goal': () => open('goal_planning', { screen: 'investment', params: PLAN }),
  'the baskets for a goal': () =>
    open('goal_planning', {
      screen: 'review_investment_basket',
      params: { ...PLAN, goal_data: { id: 101002 }, risk_profile_id: 3, tenure_id: 49, sip_amount: 20_000 },
    }),
};

/** What becomes of each value that the bank sends. */
type Change = (name: string, value: unknown) => unknown;

const toNull: Change = (_, value) => (typeof value === 'object' ? value : null);

const always = { times: Number.POSITIVE_INFINITY };
const answerAll = (body: unknown) => () => fault('', 200, { ...always, body });
const changeAll = (change: Change) => () => {
  changeValue = change;
};
/** Each makes one call useless. */
const USELESS_ANSWERS = {
  '{}': (path: string) => fault(path, 200, { ...always, body: {} }),
  'null for every value': (path: string) => {
    changeValue = toNull;
    changedPath = path;
  },
};

/** A screen reads the same with these. */
const HARMLESS = {
  'null in every list': changeAll((name, value) =>
    // The bank's groupings are told apart by their places.
    Array.isArray(value) && value.length > 0 && name !== 'calculatedHoldings' ? [null, ...value] : value,
  ),
  'numbers as text': changeAll((_, value) => (typeof value === 'number' ? String(value) : value)),
};

/** With these nobody can know what the customer has. */
const USELESS = {
  null: answerAll(null),
  '{}': answerAll({}),
  '[]': answerAll([]),
  '{"data":null}': answerAll({ data: null }),
  'null for every list': changeAll((_, value) => (Array.isArray(value) ? null : value)),
  'null for every value': changeAll(toNull),
  'a page of the network': answerAll('<!doctype html><title>Welcome</title>'),
  'a 500': () => fault('', 500, always),
  'no answer': () => fault('', 0, always),
};

let changeValue: Change | undefined;
let changedPath = '';
let pending = 0;
const askBank = Api.defaults.adapter as AxiosAdapter;

Api.defaults.adapter = async config => {
  pending += 1;
  try {
    const reply = await askBank(config);
    const isChanged = changeValue && Api.getUri(config).includes(changedPath);
    return isChanged ? { ...reply, data: JSON.stringify(JSON.parse(reply.data, changeValue)) } : reply;
  } finally {
    pending -= 1;
  }
};

/** Until nothing happens any more. */
async function settle() {
  for (let quiet = 0; quiet < 3; quiet = pending ? 0 : quiet + 1) {
    await act(() => new Promise(resolve => setTimeout(resolve, 0)));
  }
}

type Drawn = { children: (Drawn | string)[] | null } | null;

const textsIn = (drawn: Drawn | string): string[] =>
  typeof drawn === 'string' ? [drawn] : (drawn?.children ?? []).flatMap(textsIn);

const textsShown = () =>
  [screen.toJSON()]
    .flat()
    .flatMap(drawn => textsIn(drawn as Drawn))
    // The time of day is another one each time.
    .filter(text => /\w/.test(text) && !/\d:\d\d [AP]M/.test(text));

/** What a customer reads on a screen. */
async function read(openScreen: () => Promise<RenderResult>, customer = 'FULL', spoil = () => {}) {
  await signIn(customer);
  spoil();
  await openScreen();
  await settle();
  // Some parts come a little later.
  await act(() => advanceClock(1000));
  await settle();
  return textsShown();
}

const crash = jest.spyOn(crashReporter, 'recordError');

afterEach(() => {
  changeValue = undefined;
  changedPath = '';
  crash.mockClear();
});

describe.each(Object.entries(SCREENS))('%s', (_, openScreen) => {
  let whole: string[] = [];
  /** What only who owns nothing may be told. */
  let ofNothing: string[] = [];
  let paths: string[] = [];
  let refused: string[] = [];

  beforeAll(async () => {
    const trail = jest.spyOn(crashReporter, 'log');
    whole = await read(openScreen);
    refused = trail.mock.calls.map(([line]) => line).filter(line => line.includes('reply without'));
    trail.mockRestore();
    // Tables and settings are everybody's: their paths name no customer and no account.
    paths = [...new Set(callsTo('').map(({ path }) => path))].filter(path => /\d/.test(path));
    await screen.unmount();
    await startAnew();
    ofNothing = (await read(openScreen, 'EMPTY')).filter(text => !whole.includes(text));
    await screen.unmount();
    await startAnew();
  });

  test('understands what the bank sends', () => expect(refused).toEqual([]));

  test.each(Object.entries(HARMLESS))('reads the same with %s', async (_, spoil) => {
    expect(await read(openScreen, 'FULL', spoil)).toEqual(whole);
    expect(crash.mock.calls).toEqual([]);
  });

  test.each(Object.entries(USELESS))('claims nothing after %s', async (_, spoil) => {
    const seen = await read(openScreen, 'FULL', spoil);
    for (let tries = 0; tries < 4; tries += 1) {
      await act(() => advanceClock(RETRY_DELAY));
      await settle();
      seen.push(...textsShown());
    }
    expect(seen.filter(text => ofNothing.includes(text))).toEqual([]);
    expect(crash.mock.calls).toEqual([]);
  });

  test.each(Object.entries(USELESS_ANSWERS))('claims nothing when one answer is %s', async (_, spoil) => {
    const found: Record<string, string[]> = {};
    for (const path of paths) {
      const seen = await read(openScreen, 'FULL', () => spoil(path));
      changeValue = undefined;
      const claims = seen.filter(text => ofNothing.includes(text));
      if (claims.length) found[path] = claims;
      await screen.unmount();
      await startAnew();
    }
    expect(found).toEqual({});
    expect(crash.mock.calls).toEqual([]);
  });
});
