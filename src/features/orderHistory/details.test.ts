import { detailRows, noteOf, timeConvert } from './details';

test.each([
  ['14:05:00', '02:05 pm'],
  ['09:30', '09:30 am'],
  ['12:00:00', '12:00 pm'],
  ['00:15:00', '00:15 am'],
  [undefined, '-'],
])('%s shows as %s', (time, shown) => {
  expect(timeConvert(time)).toBe(shown);
});

const valuesOf = (order: object) => detailRows(order).map(({ value }) => value);

test('the price is shown only once the order has gone through', () => {
  const order = { quantity: 2.5, pricePerUnit: 10.5, navDate: '2026-12-01' };
  expect(valuesOf({ ...order, transactionStatus: 3 })).toEqual([
    '2.500',
    '₹10.5000',
    '01-Dec-26',
    undefined,
    undefined,
  ]);
  expect(valuesOf({ ...order, transactionStatus: 2 }).slice(0, 3)).toEqual(['2.500', undefined, undefined]);
});

test('an empty folio or order number counts as none', () => {
  const values = valuesOf({ serviceProviderAccountNumber: '', userTransactionNumber: '' });
  expect(values.slice(3)).toEqual([undefined, undefined]);
});

test.each([
  [{ transactionStatus: 9 }, 'failed'],
  [{ transactionStatus: 5 }, undefined],
  // They show as "Failed", without a reason.
  [{ transactionStatus: 0 }, undefined],
  [{}, undefined],
  [{ transactionStatus: 2 }, 'waiting'],
  [{ transactionStatus: 10 }, undefined],
  [{ transactionStatus: 10, transactionStatusLabel: 'In Progress' }, 'waiting'],
])('the note for %j is %s', (order, note) => {
  expect(noteOf(order)).toBe(note);
});
