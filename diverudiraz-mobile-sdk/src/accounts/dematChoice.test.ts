import '../store/store';
import { dematFilter } from './dematChoice';

const account = (digits: string, linkRefNo?: string, ...funds: string[]) => ({
  fipId: 'CDSL',
  maskedAccountNo: `XXXX${digits}`,
  status: 'ACTIVE',
  updated: true,
  linkRefNo,
  associatedFiAccounts: funds.map(fund => ({ fiType: 'ETF', status: 'ACTIVE', linkRefNo: fund })),
});
const both = account('1111', 'L1', 'E1', 'E2');
const shares = account('2222', 'L2');
const funds = account('3333', undefined, 'E3', 'E4');
// The account without a link of its own is listed once for each of its funds.
const all = [both, shares, funds, funds];

test.each([
  ['all shares', all, {}, 'EQUITIES', ['**1111', '**2222'], ['L1', 'L2']],
  ['the shares in one account', all, { linkRefNo: 'L2' }, 'EQUITIES', ['**1111', '**2222'], ['L2']],
  ['all funds', all, { kind: 'ETF' }, 'ETF', ['**1111', '**3333'], ['E1', 'E2', 'E3', 'E4']],
  [
    'the funds in one account',
    all,
    { kind: 'ETF', linkRefNo: 'E3' },
    'ETF',
    ['**1111', '**3333'],
    ['E3', 'E4'],
  ],
  [
    'the funds in one account, which came in another order before',
    all,
    { kind: 'ETF', linkRefNo: 'E4' },
    'ETF',
    ['**1111', '**3333'],
    ['E3', 'E4'],
  ],
  ['funds where there are no shares', [funds, funds], {}, 'ETF', ['**3333'], ['E3', 'E4']],
  ['an account that is gone', [shares], { kind: 'ETF', linkRefNo: 'E3' }, 'EQUITIES', ['**2222'], ['L2']],
  ['nothing', [], {}, undefined, [], []],
] as const)('%s', (_, accounts, choice, kind, options, links) => {
  const filter = dematFilter([...accounts], choice, {});
  expect(filter).toMatchObject({ kind, links });
  expect(filter.options.map(({ shortKey }) => shortKey)).toEqual(options);
});
