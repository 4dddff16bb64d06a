import dayjs from 'dayjs';
import { seededCustomer } from '../bank.ts';
import { objectionTo } from './orderRules.ts';

const purchase = {
  instrumentId: 1001,
  goalId: 101001,
  modeOfTransaction: 1,
  transactionTypeId: 1,
  transactionSubType: 1,
  totalAmount: 5000,
};
const sip = {
  ...purchase,
  transactionSubType: 2,
  frequency: 4,
  frequencyDay: 10,
  startDateForSip: dayjs().add(1, 'month').date(10).format(),
  transactionCount: 12,
};

test.each([
  [purchase, undefined],
  [sip, undefined],
  [{ ...purchase, goalId: 102000 }, 'You don’t have this Nestora.'],
  [{ ...purchase, serviceProviderAccountId: 120301 }, 'You don’t have this folio.'],
  [{ ...purchase, modeOfTransaction: 2 }, 'We don’t know this kind of order.'],
  [{ ...purchase, quantity: 5 }, 'Please choose either an amount or units.'],
  [{ ...purchase, totalAmount: 4900 }, 'This amount isn’t possible.'],
  // Large instalments are only possible on a few days.
  [{ ...sip, totalAmount: 60_000 }, 'This scheme has no such plans.'],
  [{ ...sip, transactionCount: 3 }, 'This scheme has no such plans.'],
  [{ ...sip, startDateForSip: dayjs().date(11).format() }, 'This scheme has no such plans.'],
])('the order %j is refused if it isn’t possible: %s', (order, objection) => {
  expect(objectionTo(seededCustomer('FULL'), order)).toBe(objection);
});
