import { now } from '#/core/clock';
import { setChannelAssetMapping } from '../store/app';
import { setBankMetaData } from '../store/home';
import { store } from '../store/store';
import { checkLinkExpiry, isSubAssetTypeRD } from '../unused/accounts';
import { NewAssetBannerConfig } from './bannerConfig';
import { getAssetClassBasedText, getInvestmentText } from './offer';
import {
  activeLinks,
  checkActiveAccountExist,
  checkDataFetchDelay,
  getDataDelayedFipNames,
  getDematOptions,
  getLinkRefNumberList,
  getMaskedString,
} from './rules';
import type { LinkedAccount } from './types';

const account = (fields: Partial<LinkedAccount>): LinkedAccount => ({
  fipId: 'CDSL',
  maskedAccountNo: 'XXXXXX5678',
  status: 'ACTIVE',
  updated: true,
  ...fields,
});
const fund = (linkRefNo: string, status = 'ACTIVE') => ({ fiType: 'ETF', linkRefNo, status });

const demat = account({
  linkRefNo: 'L1',
  updated: false,
  associatedFiAccounts: [fund('E1'), fund('E2', 'PENDING')],
});
const onlyFunds = account({ associatedFiAccounts: [fund('E3'), fund('E4')] });

test('a filter offers every active link once', () => {
  // The account without a link of its own is listed once for each of its funds.
  const accounts = [demat, onlyFunds, onlyFunds, account({ linkRefNo: 'L2', status: 'FAILED' })];
  const { EQUITIES, ETF } = getLinkRefNumberList(accounts, ['EQUITIES', 'ETF'], {});
  expect(EQUITIES).toMatchObject([
    { linkRefNo: 'L1', key: '******5678', shortKey: '**5678', dataDelayed: true, fipId: 'CDSL' },
  ]);
  expect(ETF.map(({ linkRefNo }) => linkRefNo)).toEqual(['E1', 'E3', 'E4']);
  expect(activeLinks(accounts, 'EQUITIES', 'ETF')).toEqual(['L1', 'E1', 'E3', 'E4']);
  expect(getLinkRefNumberList([], ['SAVINGS'], {})).toEqual({ SAVINGS: [] });
});

test('the portfolio can be filtered by demat account, each with all its links', () => {
  const waiting = account({ maskedAccountNo: 'XXXXXX1122', linkRefNo: 'L3', status: 'PENDING' });
  const savings = { ...demat, type: 'SAVINGS' };
  const options = getDematOptions([
    { ...demat, type: 'EQUITIES' },
    { ...onlyFunds, type: 'ETF' },
    { ...onlyFunds, type: 'ETF' },
    { ...waiting, type: 'EQUITIES' },
    savings,
  ]);
  expect(options).toEqual([
    { key: '******5678', extraText: 'CDSL', links: ['L1', 'E1', 'E3', 'E4'] },
    { key: '******1122', extraText: 'CDSL', links: [] },
  ]);
});

test.each([
  ['ACTIVE', 'DEPOSIT', true],
  ['REVOKED', 'DEPOSIT', true],
  [undefined, 'DEPOSIT', true],
  ['PENDING', 'DEPOSIT', false],
  ['FAILED', 'INVESTMENT', false],
  ['EXPIRED', 'INVESTMENT', true],
  ['ACTIVE', 'LIABILITIES', false],
] as const)('an account that is %s opens %s: %s', (status, name, opens) => {
  const kind = { type: 'ANY', totalBalance: 0, accountDetail: [account({ status })] };
  expect(checkActiveAccountExist([{ ...kind, count: 1 }], name)).toBe(opens);
  expect(checkActiveAccountExist([{ ...kind, count: 0 }], name)).toBe(false);
});

test('a pending demat account opens if a fund in it is linked', () => {
  const waiting = account({ status: 'PENDING', associatedFiAccounts: [fund('E1')] });
  const kind = { type: 'EQUITIES', count: 1, totalBalance: 0, accountDetail: [waiting] };
  expect(checkActiveAccountExist([kind], 'INVESTMENT')).toBe(true);
});

test.each([
  [undefined, true],
  ['ACTIVE', true],
  ['PENDING', false],
  ['FAILED', false],
  ['EXPIRED', false],
  ['REVOKED', false],
])('old data of an account whose consent is %s is late: %s', (status, isLate) => {
  expect(checkDataFetchDelay([undefined, account({}), account({ updated: undefined, status })])).toBe(isLate);
});

test.each([
  [['CDSL', 'NSDL', 'CDSL'], 'CDSL,NSDL'],
  [['LONG'], 'The Cooperative B...'],
  [['LONG', 'CDSL'], 'multiple banks'],
  [['NOT-KNOWN-YET'], '**5678'],
  [[], ''],
])('late at %j: "%s"', (fipIds, text) => {
  store.dispatch(setBankMetaData({ LONG: { fipName: 'The Cooperative Bank Limited' } }));
  const options = fipIds.map(fipId => ({
    key: '',
    shortKey: '**5678',
    linkRefNo: '',
    fipId,
    dataDelayed: true,
  }));
  expect(getDataDelayedFipNames(options, 'multiple banks')).toBe(text);
});

test('short numbers are not masked', () => {
  expect([getMaskedString(''), getMaskedString('1234')]).toEqual(['', '1234']);
});

test.each([
  [['DEPOSIT', 'EQUITIES', 'ETF'], 'all', 'both', 'trackDematAccounts'],
  [['DEPOSIT', 'EQUITIES'], 'all', 'shares', 'trackDematAccountsEquities'],
  [['ETF'], 'investments', 'funds', 'trackDematAccountsEtf'],
  [['DEPOSIT'], 'deposits', 'both', 'trackDematAccounts'],
  [[], 'all', 'both', 'trackDematAccounts'],
])('a channel that offers %j', (offer, classes, investments, title) => {
  store.dispatch(setChannelAssetMapping(offer));
  expect(getAssetClassBasedText('all', 'deposits', 'investments')).toBe(classes);
  expect(getInvestmentText('both', 'shares', 'funds')).toBe(investments);
  expect(NewAssetBannerConfig().INVESTMENT?.title).toBe(title);
});

test('a link expires after three days', () => {
  const ago = (hours: number) => now() - hours * 60 * 60 * 1000;
  expect([ago(71), ago(73)].map(checkLinkExpiry)).toEqual([false, true]);
  expect(['RD', 'FD', undefined].map(isSubAssetTypeRD)).toEqual([true, false, false]);
});
