import type { DashboardTmv } from '#/bank/portfolio/types';
import { holdingCards } from './holdingCards';

/** Each card with its figures. An empty card has none. */
const shown = (data: DashboardTmv['data']) =>
  holdingCards({ data }).map(({ cardType, figures, isEmpty }) =>
    [cardType, ...(isEmpty ? [] : figures.map(({ value }) => value))].join(' '),
  );

test.each<[string, DashboardTmv['data'], string[]]>([
  ['nothing known', {}, ['mutualFund', 'deposit']],
  [
    'all products',
    {
      totalMF: 110,
      profitMF: 10,
      totalDeposit: 50,
      totalDepositMaturityAmount: 60,
      totalDemat: 7,
      hasDematAccount: true,
    },
    ['mutualFund 110 10', 'deposit 60 50', 'demat 7'],
  ],
  ['funds without a gain', { totalMF: 100, profitMF: 0 }, ['mutualFund 100 ', 'deposit']],
  [
    'totals that the bank doesn’t know',
    { totalMF: null, totalDeposit: null, totalDepositMaturityAmount: null },
    ['mutualFund  ', 'deposit  '],
  ],
  ['a deposit without an investment', { totalDepositMaturityAmount: 60 }, ['mutualFund', 'deposit']],
  ['an empty demat account', { hasDematAccount: true }, ['mutualFund', 'deposit', 'demat 0']],
  ['no demat account', { totalDemat: 7 }, ['mutualFund', 'deposit']],
  ['stocks of unknown value', { totalDemat: null, hasDematAccount: true }, ['mutualFund', 'deposit']],
  ['stocks below zero', { totalDemat: -1, hasDematAccount: true }, ['mutualFund', 'deposit']],
])('%s', (_, data, cards) => {
  expect(shown(data)).toEqual(cards);
});

test('a gain of zero per cent is shown as a plain amount', () => {
  const gain = (percentageProfitLossMF?: number) =>
    holdingCards({ data: { totalMF: 1, percentageProfitLossMF } })[0].figures[1].change;
  expect([gain(-2.5), gain(0), gain()]).toEqual([-2.5, undefined, undefined]);
});
