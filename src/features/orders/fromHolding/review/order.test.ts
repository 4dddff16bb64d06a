import { appI18n } from '#/core/i18n/i18n';
import { factsOf } from './facts';
import { buildCartItem, buildOtpParams, canConfirm, type Order } from './order';

const codes = (table: Record<string, number>) =>
  Object.fromEntries(Object.entries(table).map(([name, value]) => [name, { value }]));
const options = {
  TRANSACTIONSUBTYPE: codes({ normal: 1, systematic: 2 }),
  MODEOFTRANSACTION: codes({ buy: 1, sell: 2, switch: 3 }),
  SYSTEMATICMETHODFREQUENCY: codes({ monthly: 4 }),
};

const fromInstrument = { instrumentId: 7, serviceProviderAccountId: 70, goalId: 700, goalType: 5 };
const toInstrument = { instrumentId: 8 };
const once = { fromInstrument, amount: '', unit: '', folio: '70/1', isAllUnitsChecked: false };
const monthly = {
  fromInstrument,
  amount: '2500.50',
  folio: '70/1',
  stpDay: '5th',
  startDate: '2026-04-05T00:00:00+05:30',
  endDate: '2027-03-05T00:00:00+05:30',
  transactionCount: '12',
};

const sell = (more: object): Order =>
  ({ kind: 'sell', ...once, fromInsDetails: '', activeBtnIndex: 0, ...more }) as Order;
const change = (more: object): Order =>
  ({ kind: 'switch', ...once, toInstrument, activeBtnIndex: 0, ...more }) as Order;
const stp = { kind: 'stp', ...monthly, toInstrument } as Order;
const swp: Order = { kind: 'swp', ...monthly };

const holding = { lineNumber: 0, instrumentId: 7, serviceProviderAccountId: 70, goalId: 700 };
const sale = {
  ...holding,
  transactionTypeId: 3,
  transactionSubType: 1,
  modeOfTransaction: 2,
  isAllUnits: false,
};
const switched = {
  ...holding,
  transactionTypeId: 11,
  transactionSubType: 1,
  modeOfTransaction: 3,
  secondaryInstrumentId: 8,
  isAllUnits: false,
};
const instalments = {
  transactionSubType: 2,
  totalAmount: 2500.5,
  frequency: 4,
  frequencyDay: 5,
  startDateForSip: '2026-04-05T00:00:00+05:30',
  transactionCount: 12,
};

test.each<[string, Order, object]>([
  ['an amount', sell({ amount: '1000.50' }), { ...sale, totalAmount: 1000.5 }],
  ['units', sell({ unit: '2.125', activeBtnIndex: 1 }), { ...sale, quantity: 2.125 }],
  [
    'all units, whose value is known too',
    sell({ amount: '1056.67', unit: '10.567', activeBtnIndex: 1, isAllUnitsChecked: true }),
    { ...sale, transactionTypeId: 4, isAllUnits: true, quantity: 10.567 },
  ],
  ['no amount', sell({}), sale],
  [
    'a folio that the bank does not name',
    sell({ amount: '5', fromInstrument: { ...fromInstrument, serviceProviderAccountId: undefined } }),
    { ...sale, serviceProviderAccountId: null, totalAmount: 5 },
  ],
  ['a switch of units', change({ unit: '2.5', activeBtnIndex: 1 }), { ...switched, quantity: 2.5 }],
  [
    'a switch of all, as an amount and as units',
    change({ amount: '250', unit: '2.5', activeBtnIndex: 1, isAllUnitsChecked: true }),
    { ...switched, isAllUnits: true, totalAmount: 250 },
  ],
  [
    'a switch of all units, whose price is unknown',
    change({ amount: '0', unit: '2.5', activeBtnIndex: 1, isAllUnitsChecked: true }),
    { ...switched, isAllUnits: true, quantity: 2.5 },
  ],
  [
    'an STP',
    stp,
    { ...holding, transactionTypeId: 11, modeOfTransaction: 3, secondaryInstrumentId: 8, ...instalments },
  ],
  ['an SWP', swp, { ...holding, transactionTypeId: 3, modeOfTransaction: 2, ...instalments }],
])('the cart gets %s', (_, order, item) => {
  expect(buildCartItem(order, options)).toEqual(item);
});

const named = {
  fromInstrument: { ...fromInstrument, instrumentName: 'Old Fund', serviceProviderAccountNumber: '70/1' },
  toInstrument: { ...toInstrument, instrumentName: 'New Fund' },
  fromInsDetails: 'Old Fund',
};
const dates = ['5th of every month', '05-Mar-2027'];

test.each<[string, Order, string[]]>([
  ['a sale', sell({ ...named, amount: '1000' }), ['Old Fund', '70/1', 'Partial', 'Amount', '₹1,000.00']],
  [
    'a sale of a fund that the bank only names in short',
    sell({ ...named, fromInsDetails: '', amount: '1000' }),
    ['Old Fund', '70/1', 'Partial', 'Amount', '₹1,000.00'],
  ],
  [
    'a switch of everything',
    change({ ...named, unit: '2.5', activeBtnIndex: 1, isAllUnitsChecked: true }),
    ['Old Fund', 'New Fund', '70/1', 'Units', 'Full', '2.5'],
  ],
  ['an STP', { ...stp, ...named } as Order, ['Old Fund', 'New Fund', '70/1', ...dates, '₹2,500.50']],
  ['an SWP', { ...swp, ...named } as Order, ['Old Fund', '70/1', ...dates, '₹2,500.50']],
])('the customer agrees to %s as it will be sent', (_, order, values) => {
  const { schemes, details, total } = factsOf(order, appI18n.t);
  expect([...schemes, ...details, total].map(({ value }) => value)).toEqual(values);
});

test('without the bank’s codes nothing is ordered', () => {
  expect(() => buildCartItem(swp, null)).toThrow();
});

const waiting = { cartId: 1, cartUniqueId: 'cart-2', cartItemId: 13 };
const toOtp = {
  transaction: true,
  cartId: 1,
  cartUniqueId: 'cart-2',
  cartItemIds: [13],
  otpCartItem: 13,
  contactNumber: '9000000009',
  email: 'h@example.com',
};

test.each<[Order, object]>([
  [sell({}), { sell: true, isSIPLumpsumRedirection: false }],
  [change({}), { switchType: true, isSIPLumpsumRedirection: false, goalId: 700, rmReferralCode: 'E1' }],
  [
    stp,
    {
      stp: true,
      isSIPLumpsumRedirection: true,
      goalId: 700,
      rmReferralCode: 'E1',
      currentPage: 'Switch - Review STP',
    },
  ],
  [swp, { swp: true, isSIPLumpsumRedirection: true, goalId: 700, currentPage: 'Switch - Review SWP' }],
])('the OTP screen of %j', (order, more) => {
  const contact = { mobile: '9000000009', email: 'h@example.com' };
  expect(buildOtpParams(order, waiting, contact, 'E1')).toEqual({ ...toOtp, ...more });
});

const ready = {
  areTermsAccepted: true,
  contact: {},
  bankBalance: 0,
  isPlacing: false,
  isReferralIncomplete: false,
};

test.each([
  [{}, true],
  [{ isReferralIncomplete: true }, false],
  [{ areTermsAccepted: false }, false],
  [{ contact: undefined }, false],
  [{ bankBalance: null }, false],
  [{ bankBalance: undefined }, false],
  [{ isPlacing: true }, false],
])('with %j an order can be confirmed: %s', (change, isPossible) => {
  expect(canConfirm({ ...ready, ...change })).toBe(isPossible);
});
