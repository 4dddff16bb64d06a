import { waitFor } from '@testing-library/react-native';
import { momentDate } from '#/core/dates/dates';
import { errors, RefusedError } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { resumeChoices } from './resumeChoices';

jest.mock('#/platform/secureStore', () => ({
  secureStore: { get: async () => '"token"', set: async () => {} },
}));
jest.mock('#/core/navigation/navigation', () => ({
  ...jest.requireActual('#/core/navigation/navigation'),
  navigate: jest.fn(),
}));
jest.mock('#/core/toasts', () => ({ showErrorToast: jest.fn() }));

const customer = {
  id: 101,
  investorDetails: { kycStatus: 3, fatcaRegistrationStatus: 3 },
  primaryAccounts: [{ id: 5001, riskProfileId: 2 }],
};

/** The bank's replies, by the last part of the path. An Error is thrown, and a function called for each request. */
let replies: Record<string, unknown>;
const post = jest.spyOn(Api, 'post');

beforeEach(() => {
  replies = {
    fetchUserDetailsByToken: customer,
    fetchUnclassifiedGoal: { id: 70 },
    fetchFolioByAccountId: [],
    fetchCartByAccountId: { id: 9, uniqueId: 'cart', cartItems: [{ id: 1, instrumentId: 11 }] },
    createNewGoalForAccount: { id: 71 },
    addToCart: { id: 9, uniqueId: 'changed', cartItems: [{ id: 2 }] },
  };
  const answer = async (path: string, request?: unknown) => {
    const reply = replies[path.split('/').at(-1)!];
    if (reply instanceof Error) throw reply;
    return { status: 200, data: typeof reply === 'function' ? reply(request) : reply };
  };
  jest.spyOn(Api, 'get').mockImplementation(answer);
  post.mockImplementation(answer);
  useStore.setState({
    user: customer,
    deviceInfo: { id: 3 },
    preLoginId: null,
    preLoginGoal: false,
    preLoginModel: false,
    goalParamData: null,
    globalOptionData: null,
  });
});

const chosen = (userData: object) => {
  replies.fetchPreLoginUsers = [{ preLoginUser: { userData } }];
};
const sent = (path: string) => post.mock.calls.filter(([to]) => to.endsWith(path)).map(([, body]) => body);
const openAll = async () => {
  for (const { open } of await resumeChoices()) open();
};

test('only funds that are not in the cart yet are added', async () => {
  chosen({
    MFBuy: { flowFromNfo: true, cartItems: [{ instrumentId: 11 }, { instrumentId: 12 }] },
    selectedGoal: { goalIconId: null, name: null },
  });
  useStore.setState({ preLoginId: 1 });
  await openAll();
  expect(sent('addToCart')).toEqual([
    {
      flowFromNfo: true,
      cartUniqueId: 'cart',
      cartItems: [{ instrumentId: 12, goalId: 70, serviceProviderAccountId: null }],
    },
  ]);
  expect(navigate).toHaveBeenCalledWith('diy_journey', {
    screen: 'investment_cart_list',
    params: { preLoginJourney: true, shouldItemRefresh: true, fromModel: false, flowFromNfo: true },
  });
});

test('a guest’s lump sum is added to a cart that only contains a SIP of the same fund', async () => {
  const sip = { instrumentId: 11, transactionSubType: 2 };
  const lumpsum = { instrumentId: 11, transactionSubType: 1 };
  replies.fetchCartByAccountId = { id: 9, uniqueId: 'cart', cartItems: [{ id: 1, ...sip }] };
  chosen({ MFBuy: { cartItems: [sip, lumpsum] } });
  useStore.setState({ preLoginId: 1 });
  await openAll();
  expect(sent('addToCart')).toMatchObject([{ cartItems: [lumpsum] }]);
});

test('the cart of a guest’s funds isn’t that of the model portfolio that they planned before', async () => {
  chosen({
    MFBuy: { cartItems: [{ instrumentId: 12 }] },
    goalPlanning: { fromModel: true, sip_amount: 9000 },
  });
  useStore.setState({ preLoginId: 1, preLoginModel: true });
  await openAll();
  const [[, basket], [, cart]] = jest.mocked(navigate).mock.calls;
  expect([basket, cart]).toMatchObject([{ params: { fromModel: true } }, { params: { fromModel: false } }]);
});

test.each([
  ['adds to a folio that holds the fund', 1, 22],
  ['is the first one in a folio without it', 0, 21],
])('a guest’s purchase %s', async (_, existingInvestment, transactionTypeId) => {
  replies.fetchFolioByAccountId = [
    { serviceProviderAccountId: 7, serviceProviderAccountNumber: '445/7', existingInvestment },
  ];
  const BSEPURCHASETYPE = { fresh: { value: 21 }, additional: { value: 22 } };
  useStore.setState({ preLoginId: 1, globalOptionData: { BSEPURCHASETYPE } });
  chosen({ MFBuy: { cartItems: [{ instrumentId: 12, transactionTypeId: 21 }] } });
  await openAll();
  const item = { serviceProviderAccountId: 7, transactionTypeId };
  expect(sent('addToCart')).toMatchObject([{ cartItems: [item] }]);
});

test('numbers that the bank has stored as text become numbers again', async () => {
  chosen({
    MFBuy: { cartItems: [{ instrumentId: '11' }, { instrumentId: '12', totalAmount: '500' }] },
    goalPlanning: { cartItems: { ...request, targetAmount: '900000' }, sip_amount: '500' },
  });
  useStore.setState({ preLoginId: 1, preLoginGoal: true });
  await openAll();
  expect(sent('createNewGoalForAccount')).toMatchObject([{ targetAmount: 900_000 }]);
  expect(sent('addToCart')).toMatchObject([{ cartItems: [{ instrumentId: 12, totalAmount: 500 }] }]);
  const params = expect.objectContaining({ sip_amount: 500 });
  expect(navigate).toHaveBeenCalledWith('goal_planning', expect.objectContaining({ params }));
});

test('a fund that was in the cart already isn’t announced at the next sign-in, even if a basket opens first', async () => {
  chosen({ MFBuy: { cartItems: [{ instrumentId: 11 }] }, goalPlanning: { sip_amount: 9000 } });
  useStore.setState({ preLoginId: 1, preLoginModel: true });
  const [basket] = await resumeChoices();
  basket.open();
  expect(useStore.getState()).toMatchObject({ preLoginId: null, preLoginModel: false });
});

test('once funds are in the cart, they are removed from the guest’s saved choices', async () => {
  const riskProfile = { id: 2 };
  chosen({ MFBuy: { cartItems: [{ instrumentId: 12 }] }, selectedGoal: {}, riskProfile });
  useStore.setState({ preLoginId: 1 });
  await resumeChoices();
  await waitFor(() => expect(sent('savePreLoginData')).toHaveLength(1));
  expect(sent('savePreLoginData')).toEqual([
    expect.objectContaining({ userData: { riskProfile, MFBuy: {}, selectedGoal: {} } }),
  ]);
});

test('a SIP whose first day has passed starts the next time that day comes round', async () => {
  const tomorrow = momentDate().add(1, 'day');
  const of = (instrumentId: number, startDateForSip: string) => ({
    instrumentId,
    frequencyDay: 5,
    startDateForSip,
  });
  chosen({ MFBuy: { cartItems: [of(12, '2025-01-05'), of(13, tomorrow.format())] } });
  useStore.setState({ preLoginId: 1 });
  await openAll();
  const [{ cartItems }] = sent('addToCart') as { cartItems: { startDateForSip: string }[] }[];
  const [late, early] = cartItems.map(({ startDateForSip }) => momentDate(startDateForSip));
  expect([late.isAfter(momentDate()), late.date()]).toEqual([true, 5]);
  expect(early.isSame(tomorrow, 'second')).toBe(true);
});

test('funds for a goal are added to it, even if the cart already contains them for none', async () => {
  replies.fetchCartByAccountId = ({ params }: { params: { contextFilter: { goalIds: number[] } } }) => ({
    id: 9,
    uniqueId: 'cart',
    cartItems: params.contextFilter.goalIds.includes(70) ? [{ id: 1, instrumentId: 11 }] : [],
  });
  chosen({ MFBuy: { cartItems: [{ instrumentId: 11 }] }, selectedGoal: { goalIconId: 4 } });
  useStore.setState({ preLoginId: 1, goalParamData: { name: 'Sedan' }, goalLogo: { 4: '<svg/>' } });
  await openAll();
  expect(sent('addToCart')).toMatchObject([{ cartItems: [{ instrumentId: 11, goalId: 71 }] }]);
  expect(navigate).toHaveBeenCalledWith('diy_journey', {
    screen: 'investment_cart_list',
    params: expect.objectContaining({
      selectedGoal: { goalIconId: 4, icon: '<svg/>', discoverIcon: '<svg/>' },
      newGoalData: { id: 71 },
      isSelfJourney: true,
    }),
  });
});

test('funds go to the goal that they were chosen for, even if another one has been planned since', async () => {
  const selectedGoal = { goalIconId: 4, request: { name: 'Sedan', type: '2' } };
  chosen({ MFBuy: { cartItems: [{ instrumentId: 11 }] }, selectedGoal });
  useStore.setState({ preLoginId: 1, goalParamData: { name: 'House' } });
  await openAll();
  expect(sent('createNewGoalForAccount')).toEqual([{ name: 'Sedan', type: 2 }]);
});

test.each([
  ['the bank’s answer is lost', [[], [], [12]], 1],
  ['it also takes until the next sign-in to find them', [[], [], [], [], [12]], 2],
])('funds that the bank has added for a goal aren’t added again, even if %s', async (_, inCart, signIns) => {
  chosen({ MFBuy: { cartItems: [{ instrumentId: 12 }] }, selectedGoal: { goalIconId: 4 } });
  useStore.setState({ preLoginId: 1, goalParamData: { name: 'Van' } });
  replies.addToCart = new Error('timeout');
  replies.fetchCartByAccountId = () => ({
    id: 9,
    uniqueId: 'cart',
    cartItems: inCart.shift()?.map(instrumentId => ({ id: 2, instrumentId })),
  });
  for (let count = 0; count < signIns; count += 1) {
    expect(useStore.getState().preLoginId).toBe(1);
    await openAll();
  }
  expect(sent('addToCart')).toHaveLength(1);
  expect(useStore.getState().preLoginId).toBeNull();
  expect(navigate).toHaveBeenCalledWith('diy_journey', expect.anything());
});

test('if the bank refuses the funds, the cart opens; after any other failure, they are kept for later', async () => {
  chosen({ MFBuy: { cartItems: [{ instrumentId: 12 }] } });
  useStore.setState({ preLoginId: 1 });
  for (const failure of [undefined, new Error(errors.UnAuthorizedError)]) {
    replies.addToCart = failure;
    expect(await resumeChoices()).toEqual([]);
    expect(useStore.getState().preLoginId).toBe(1);
  }

  replies.addToCart = new RefusedError('This scheme is closed.');
  await openAll();
  expect(showErrorToast).toHaveBeenLastCalledWith(replies.addToCart);
  expect(navigate).toHaveBeenCalledWith('diy_journey', expect.anything());
  expect(useStore.getState().preLoginId).toBeNull();
});

test.each([
  ['no phone', () => useStore.setState({ deviceInfo: null }), 1],
  ['an unreadable record', () => (replies.fetchPreLoginUsers = new Error()), 1],
  ['no folios', () => (replies.fetchFolioByAccountId = new Error()), 1],
  ['no cart', () => (replies.fetchCartByAccountId = new Error()), 1],
  ['no customer', () => (replies.fetchUserDetailsByToken = new Error()), 1],
  ['an empty record', () => (replies.fetchPreLoginUsers = []), null],
  ['an empty choice', () => chosen({ MFBuy: { cartItems: null } }), null],
])('%s shows an error, and creates no goal for the funds', async (_, fail, preLoginId) => {
  const selectedGoal = { goalIconId: 4, request: { name: 'Bike' } };
  chosen({ MFBuy: { cartItems: [{ instrumentId: 12 }] }, selectedGoal });
  useStore.setState({ preLoginId: 1 });
  fail();
  expect(await resumeChoices()).toEqual([]);
  expect(showErrorToast).toHaveBeenCalledWith('errors.SomethingWentWrongWhileAddingItemsInCart');
  expect(useStore.getState().preLoginId).toBe(preLoginId);
  expect(sent('addToCart')).toEqual([]);
  expect(sent('createNewGoalForAccount')).toEqual([]);
});

test('an advisory customer is told that they can’t order, and isn’t sent to a step of the sign-up', async () => {
  chosen({ MFBuy: { cartItems: [{ instrumentId: 12 }] } });
  replies.fetchUserDetailsByToken = { ...customer, appUserStatus: 5, investorDetails: {} };
  const APPUSERSTATUS = { advisoryUser: { value: 5 } };
  useStore.setState({ preLoginId: 1, globalOptionData: { APPUSERSTATUS } });
  expect(await resumeChoices()).toEqual([]);
  expect(showErrorToast).toHaveBeenCalledWith('common.advisory_error');
});

test('a guest who only saved a risk profile has nothing to resume, and sees no message', async () => {
  chosen({ riskProfile: { id: 2 } });
  useStore.setState({ preLoginId: 1 });
  expect(await resumeChoices()).toEqual([]);
  expect(showErrorToast).not.toHaveBeenCalled();
  expect(useStore.getState().preLoginId).toBeNull();
});

const dates = { startDate: '2031-01-05T00:00:00.000Z', endDate: '2036-01-05T00:00:00.000Z' };
const request = { name: 'Home', targetAmount: 9, ...dates };

test.each([
  [
    'a planned goal is created with its dates',
    { preLoginGoal: true },
    { goal_name: 'Home', goal_data: { id: 71, ...dates } },
    1,
  ],
  ['a model portfolio belongs to no goal', { preLoginModel: true }, { goal_data: { id: 70 } }, 0],
])('%s, and its basket reviewed', async (_, flags, params, created) => {
  chosen({ goalPlanning: { cartItems: request, goal_name: 'Home', sip_amount: 500 } });
  useStore.setState(flags);
  await openAll();
  expect(sent('createNewGoalForAccount')).toHaveLength(created);
  expect(navigate).toHaveBeenCalledWith('goal_planning', {
    screen: 'review_investment_basket',
    params: expect.objectContaining({ ...params, new_goal_param: request, sip_amount: 500 }),
  });
  expect(useStore.getState()).toMatchObject({ preLoginGoal: false, preLoginModel: false });
});

test('a plan continues with the risk profile that it was made with, and the account keeps its own', async () => {
  chosen({ goalPlanning: { cartItems: request } });
  const profiles = [
    { id: 2, name: 'Careful' },
    { id: 5, name: 'Bold' },
  ];
  useStore.setState({ preLoginGoal: true, profiles, savedRiskProfile: profiles[1] });
  await openAll();
  const params = expect.objectContaining({ risk_profile_id: 5 });
  expect(navigate).toHaveBeenCalledWith('goal_planning', expect.objectContaining({ params }));
  expect(useStore.getState().savedRiskProfile).toEqual(profiles[0]);
});

test('a basket’s goal is created once, even if the customer has left before the basket could open', async () => {
  chosen({ MFBuy: { cartItems: [{ instrumentId: 12 }] }, goalPlanning: { cartItems: request } });
  useStore.setState({ preLoginId: 1, preLoginGoal: true });
  await resumeChoices();
  await openAll();
  expect(sent('createNewGoalForAccount')).toHaveLength(1);
});

test('a goal that the bank refuses is kept for later', async () => {
  chosen({ goalPlanning: { cartItems: request } });
  useStore.setState({ preLoginGoal: true });
  replies.createNewGoalForAccount = new Error('The target is too low.');
  expect(await resumeChoices()).toEqual([]);
  expect(showErrorToast).toHaveBeenCalledWith(replies.createNewGoalForAccount);
  expect(useStore.getState().preLoginGoal).toBe(true);
});
