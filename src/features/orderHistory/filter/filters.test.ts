import { nextSort } from '#/core/nextSort';
import { NO_FILTERS, type OrderFilters, orderParams, tickedRowCount } from './filters';

const asked = (chosen: Partial<OrderFilters>, searchTerm?: string) =>
  orderParams({ ...NO_FILTERS, ...chosen }, searchTerm);

test.each<[string, Partial<OrderFilters>, object]>([
  ['nothing chosen', {}, {}],
  [
    'every status',
    { statuses: ['Successful', 'Processing', 'Failed'] },
    { transactionStatus: [3, 1, 2, 10, 4, 5, 6, 7, 8, 9] },
  ],
  ['SWP', { mode: 'SWP' }, { transactionSubType: [2], transactionTypeId: [3, 4], systematicMethodType: [3] }],
  [
    'purchases by SIP: transaction types would exclude them',
    { mode: 'SIP', sides: ['Buy'] },
    { holdingCalculationBuySellType: [1], transactionSubType: [2], systematicMethodType: [1] },
  ],
  [
    'lump-sum sales, without switches',
    { mode: 'Lump sum', sides: ['Sell'] },
    { holdingCalculationBuySellType: [2], transactionSubType: [1], transactionTypeId: [1, 2, 3, 4] },
  ],
  ['two fund houses', { houses: [7, 9] }, { serviceProviderId: [7, 9] }],
])('%s', (_, chosen, searchFilter) => {
  expect(asked(chosen).searchFilter).toEqual(searchFilter);
});

test('a search for nothing but spaces is ignored', () => {
  expect(asked({}, '  ').searchFilter).toEqual({});
  expect(asked({}, ' bluechip ').searchFilter).toEqual({ instrumentFullName: 'bluechip' });
});

test('three taps sort the list, reverse the order, and reset it; another sort starts again', () => {
  const once = nextSort<'amount' | 'date'>(undefined, 'amount');
  const twice = nextSort(once, 'amount');
  expect(asked({ sort: once }).orderBy).toEqual({ totalAmount: 'ASC' });
  expect(asked({ sort: twice }).orderBy).toEqual({ totalAmount: 'DESC' });
  expect(nextSort(twice, 'amount')).toBeUndefined();
  expect(asked({ sort: nextSort(twice, 'date', 'DESC') }).orderBy).toEqual({
    valueDate: 'DESC',
    orderTime: 'DESC',
  });
});

test('"All" counts as one of the statuses', () => {
  expect(tickedRowCount({ ...NO_FILTERS, statuses: ['Successful'] })).toBe(1);
  expect(tickedRowCount({ ...NO_FILTERS, statuses: ['Successful', 'Processing', 'Failed'] })).toBe(4);
});
