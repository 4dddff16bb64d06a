import { orderStatusOf, typeLabels } from './orderKinds';

test.each([
  [1, 1, 1, 'plus common.buy common.lump_sum'],
  [2, 2, 1, 'plus common.buy common.sip'],
  [75, 2, 1, 'plus common.buy common.sip'],
  [3, 1, 2, 'minus common.sell common.lump_sum'],
  [3, 2, 2, 'arrow-up-from-bracket swp.swp transaction.start'],
  [10, 1, 2, 'right-left switch.switch'],
  [10, 2, 2, 'repeat stp.stp transaction.start'],
  [8, 2, 0, 'minus transaction.idcw Payout'],
  [9, 1, 1, 'plus transaction.idcw Reinvestment'],
  [76, 1, 1, 'plus common.buy Transmission - IN'],
  [76, 2, 1, 'plus common.buy'],
  // The bank doesn't say, or uses a code that the app doesn't know.
  [2, 2, undefined, 'plus common.buy common.sip'],
  [1, 1, 7, 'plus common.buy common.lump_sum'],
  [3, 1, undefined, 'minus common.sell common.lump_sum'],
])('type %d, sub-type %d, side %d: %s', (transactionTypeId, transactionSubType, side, words) => {
  const order = { transactionTypeId, transactionSubType, holdingCalculationBuySellType: side };
  expect(Object.values(typeLabels(order)).filter(Boolean).join(' ')).toBe(words);
});

test.each([[0], [11], [undefined]])('status %s counts as failed', code => {
  expect(orderStatusOf(code).status).toBe('transaction.failed');
});
