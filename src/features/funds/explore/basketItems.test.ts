import { basketItems } from './basketItems';

/** What the cart and the basket call by the same name. */
const order = {
  instrumentId: 11,
  goalId: 7,
  totalAmount: 1500,
  transactionTypeId: 2,
  transactionSubType: 2,
  frequency: 4,
  frequencyDay: 5,
  startDateForSip: '2027-01-05',
  endDateForSip: '2030-01-05',
  serviceProviderAccountId: 77,
};
const a = {
  ...order,
  id: 1,
  transactionCount: 48,
  instrument: { fullName: 'Northstar', serviceProviderId: 3, recommendationType: 1 },
  serviceProviderAccount: { accountNumber: '91/2' },
};
const b = { id: 2, instrumentId: 12 };

test('the current basket gets all funds, the others only those that were ticked for them', () => {
  const items = basketItems([a, b], [a], 2, { fromModel: false, buy: 1 });
  expect(items.map(({ instrumentId, basketId }) => [instrumentId, basketId])).toEqual([
    [11, 2],
    [12, 2],
    [11, 1],
    [11, 3],
  ]);
  expect(items[0]).toEqual({
    ...order,
    basketId: 2,
    modeOfTransaction: 1,
    isBucketInvestment: false,
    isSelected: true,
    name: 'Northstar',
    serviceProviderId: 3,
    instrumentRecommendationType: 1,
    serviceProviderNumber: '91/2',
  });
});

test('SIPs of a model portfolio have a number of instalments instead of an end', () => {
  const items = basketItems([a, b], [], 1, { fromModel: true, buy: 1 });
  expect(items.map(({ transactionCount }) => transactionCount)).toEqual([48, 60]);
  expect(items[0]).toMatchObject({ endDateForSip: undefined, isBucketInvestment: true });
});
