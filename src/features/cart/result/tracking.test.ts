import { trackedKinds } from './tracking';

const ordered = (...days: (number | undefined)[]) => ({
  confirmCart: {
    orderItems: days.map(frequencyDay => ({ orderItemDetails: { systematicMethod: { frequencyDay } } })),
  },
  allTransactionTypeIds: days.map(day => (day ? 2 : 1)),
});

test.each([
  ['lump sums', ordered(undefined), ['lumpsum']],
  ['a SIP later this month', ordered(20), ['sip']],
  ['a SIP that starts next month', ordered(3), ['sip']],
  ['a SIP that starts today', ordered(12), ['sameDaySip']],
  ['a SIP that starts on this day next month', { ...ordered(12), hasSipToday: false }, ['sip']],
  ['both, and a lump sum', ordered(12, 3, undefined), ['sameDaySip', 'sip', 'lumpsum']],
  ['an order without details', { allTransactionTypeIds: [2] }, ['sip']],
  ['a single order', {}, []],
])('%s', (_, order, kinds) => {
  expect(trackedKinds(order, 12)).toEqual(kinds);
});

test('nothing starts today when the exchange is closed', () => {
  expect(trackedKinds(ordered(12))).toEqual(['sip']);
});
