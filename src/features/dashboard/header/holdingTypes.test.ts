import type { DashboardTmv } from '#/bank/portfolio/types';
import { holdingTypes } from './holdingTypes';

const cardsOf = (data: DashboardTmv['data']) =>
  holdingTypes({ data }).map(
    ({ destination: [route], showStartInvestingBtn }) => `${route}${showStartInvestingBtn ? '?' : ''}`,
  );

test.each<[string, DashboardTmv['data'], string[]]>([
  ['nothing known', {}, ['diy_journey?', 'fd_journey?', 'demat?']],
  [
    'the largest first',
    { totalMF: 10, totalDeposit: 9_00_000, totalDemat: 5_00_000, hasDematAccount: true },
    ['deposit', 'demat', 'dashboard_holdings'],
  ],
  ['only deposits', { totalDeposit: 50_000 }, ['deposit', 'diy_journey?', 'demat?']],
  ['an unknown total', { totalMF: 10, totalDeposit: null }, ['dashboard_holdings', 'demat?']],
  [
    'negative totals: funds are offered, an existing demat account isn’t',
    { totalMF: -1, totalDemat: -2, hasDematAccount: true },
    ['fd_journey?', 'diy_journey?', 'demat'],
  ],
])('%s', (_, data, cards) => {
  expect(cardsOf(data)).toEqual(cards);
});

test('a customer without a demat account is offered one', () => {
  const stocks = (hasDematAccount: boolean) => holdingTypes({ data: { hasDematAccount } })[2].btnName;
  expect(stocks(false)).toBe('fund_details.open_demat_ac');
  expect(stocks(true)).toBeUndefined();
});
