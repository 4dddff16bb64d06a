import {
  amountToCover,
  balanceState,
  buttonDisabled,
  needsNewFolio,
  type PayableItem,
  payableOf,
  payableToday,
} from './payable';
import { amountNote } from './payment/TotalAmountAndButtonView';

const TODAY = '2025-03-10';
const lumpsum: PayableItem = { transactionTypeId: 1, transactionSubType: 1, totalAmount: 5000 };
const later: PayableItem = {
  transactionTypeId: 2,
  transactionSubType: 2,
  totalAmount: 3000,
  startDateForSip: '2025-03-15T00:00:00+05:30',
};
/** Half an hour into the day in India. */
const sip = { ...later, totalAmount: 2000, startDateForSip: '2025-03-09T19:00:00Z' };
const sale: PayableItem = { transactionTypeId: 3, transactionSubType: 1, quantity: 12 } as PayableItem;
const stoppedSip = { ...sip, transactionTypeId: 3 };

test.each([
  ['a lump sum and a SIP that starts today', [lumpsum, sip], 7000, 'goal.sip_info_2'],
  ['a lump sum and a later SIP', [lumpsum, later], 5000, 'goal.sip_info'],
  ['all three', [lumpsum, sip, later], 7000, 'goal.sip_info_1'],
  ['SIPs that start today and later', [sip, later], 2000, 'goal.sip_info_3'],
  ['a later SIP', [later], 0, 'goal.sip_info'],
  ['a sale, and a SIP that ends today', [sale, stoppedSip, { ...lumpsum, transactionTypeId: 4 }], 0],
  ['nothing', [], 0],
])('%s', (_, items, due, note = 'goal.sip_info_2') => {
  const payable = payableOf(items, TODAY);
  expect(payableToday(payable)).toBe(due);
  expect(amountNote(payable)).toBe(note);
});

test.each([
  [[lumpsum, later], false, 5000],
  [[lumpsum, later], true, 5000],
  [[sip, later], true, 5000],
  [[later], true, 3000],
  [[later], false, 0],
])('the account has to cover %j (a basket starts today: %s)', (items, coversSips, amount) => {
  expect(amountToCover(payableOf(items, TODAY), coversSips)).toBe(amount);
});

test.each([
  [7000, [lumpsum], true, 'enough'],
  [6999, [lumpsum], true, 'short'],
  [undefined, [lumpsum], true, 'unknown'],
  [undefined, [lumpsum], false, 'not needed'],
  [undefined, [sale], true, 'not needed'],
  [undefined, [sale, lumpsum], true, 'unknown'],
  [undefined, [], true, 'unknown'],
])('₹%s for orders of ₹7000', (balance, items, isAccountOpen, state) => {
  expect(balanceState(balance, 7000, items, isAccountOpen)).toBe(state);
});

type Order = Parameters<typeof buttonDisabled>[0];
const ready: Order = {
  items: [lumpsum],
  payable: payableOf([lumpsum], TODAY),
  balance: 'enough',
  isAccepted: true,
};
test.each<[string, Partial<Order>, boolean]>([
  ['ready', {}, false],
  ['only sales', { items: [sale], payable: payableOf([sale], TODAY), balance: 'not needed' }, false],
  ['nothing chosen', { items: [] }, true],
  ['refused by the bank', { items: [{ ...lumpsum, validationMessage: 'No' }] }, true],
  ['too little money', { balance: 'short' }, true],
  ['unknown balance', { balance: 'unknown' }, true],
  ['terms not accepted', { isAccepted: false }, true],
  ['already sent', { isLoading: true }, true],
  ['an invalid referral code', { isBtnDisabledForInvalidRM: true }, true],
  ['a basket that costs nothing', { hasToCost: true, payable: payableOf([], TODAY) }, true],
  ['a basket of later SIPs', { hasToCost: true, payable: payableOf([later], TODAY) }, false],
])('the order button, %s', (_, change, isDisabled) => {
  expect(buttonDisabled({ ...ready, ...change })).toBe(isDisabled);
});

const NEW = 'Create New Folio';
test.each<[PayableItem, boolean, boolean]>([
  [{}, false, true],
  [{ transactionTypeId: 3 }, false, false],
  [{ folioNumber: '91/2' }, false, false],
  [{ serviceProviderAccount: { accountNumber: '91/2' } }, false, false],
  [{ serviceProviderAccount: {} }, false, true],
  [{ serviceProviderAccount: { accountNumber: '' } }, false, false],
  [{ serviceProviderNumber: '91/2' }, true, false],
  [{ serviceProviderNumber: ' ' }, true, true],
  [{ serviceProviderNumber: NEW, folioNumber: '91/2' }, true, true],
])('%j in a basket (%s) opens a folio: %s', (item, isBasket, opensFolio) => {
  const known = { transactionTypeId: 1, folioNumber: '1', serviceProviderNumber: '1' };
  expect(needsNewFolio([known, { transactionTypeId: 1, ...item }], isBasket, NEW)).toBe(opensFolio);
});
