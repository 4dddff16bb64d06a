import { basketItems } from './basketItems';

const [a, b] = [
  { id: 1, instrumentId: 11, endDateForSip: '2030-01-05', transactionCount: 48 },
  { id: 2, instrumentId: 12 },
];

test('the current basket gets all funds, the others only those that were ticked for them', () => {
  const items = basketItems([a, b], [a], 2, { fromModel: false, buy: 1 });
  expect(items.map(({ instrumentId, basketId }) => [instrumentId, basketId])).toEqual([
    [11, 2],
    [12, 2],
    [11, 1],
    [11, 3],
  ]);
  expect(items[0]).toMatchObject({ endDateForSip: '2030-01-05', isBucketInvestment: false });
  expect(items[0].transactionCount).toBeUndefined();
});

test('SIPs of a model portfolio have a number of instalments instead of an end', () => {
  const items = basketItems([a, b], [], 1, { fromModel: true, buy: 1 });
  expect(items.map(({ transactionCount }) => transactionCount)).toEqual([48, 60]);
  expect(items[0]).toMatchObject({ endDateForSip: undefined, isBucketInvestment: true });
});
