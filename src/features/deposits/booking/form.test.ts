import { appI18n } from '#/core/i18n/i18n';
import { depositOptions } from '../../../../sandbox/data/depositOffers';
import {
  changeForm,
  type DepositForm,
  depositAmountProblem,
  emptyForm,
  instructionsFor,
  quoteRequest,
} from './form';
import { configOf, type DepositInCart, nomineeAnswer } from './item';
import { DEPOSIT_KINDS, type DepositKind } from './kinds';
import type { DepositOptions } from './options';
import { betterTenure } from './slabs';

const options = depositOptions as unknown as DepositOptions;
const form = (kind: DepositKind, chosen: Partial<DepositForm> = {}): DepositForm => ({
  ...emptyForm(kind),
  ...chosen,
});

const MILLIONS = 100_000_000;

test.each<[DepositKind, number, number | undefined, string | undefined]>([
  ['FD', 5000, MILLIONS, undefined],
  ['FD', 49_900_000, MILLIONS, undefined],
  ['FD', 4900, MILLIONS, 'limits'],
  ['FD', 5050, MILLIONS, 'limits'],
  ['FD', 49_900_100, MILLIONS, 'limits'],
  ['RD', 500, MILLIONS, undefined],
  ['RD', 19_900_100, MILLIONS, 'limits'],
  ['TD', 150_000, MILLIONS, undefined],
  ['TD', 150_100, MILLIONS, 'limits'],
  // Paise of the balance are ignored. An unknown balance counts as enough.
  ['FD', 5000, 5000.99, undefined],
  ['FD', 5100, 5099.99, 'balance'],
  ['FD', 5000, undefined, undefined],
])('%s of %d with %d in the bank: %s', (kind, amount, balance, problem) => {
  expect(depositAmountProblem(form(kind, { amount }), balance)).toBe(problem);
});

test.each(Object.values(DEPOSIT_KINDS))(
  '$amountHint names the limits of the amount',
  ({ amountHint, limits }) => {
    const { min, max, step } = limits;
    const highest = max < 10_000_000 ? max : `${max / 10_000_000}Cr`;
    expect(appI18n.t(amountHint)).toBe(`Min ₹${min} & Max ₹${highest} (In multiples of ${step})`);
  },
);

test('with other terms, a fixed deposit needs a new maturity instruction, but not with a preset tenure', () => {
  const chosen = form('FD', { instruction: 'renewPrincipalAndInterest' });
  expect(changeForm(chosen, { amount: 6000 }).instruction).toBeUndefined();
  expect(changeForm(chosen, { payout: 'MIP' }).instruction).toBeUndefined();
  expect(changeForm(chosen, { amount: chosen.amount })).toEqual(chosen);
  const twoYears = { ...chosen, tenure: { year: 2, month: 0, day: 0 } };
  expect(changeForm(twoYears, { tenure: { year: 2, month: 0, day: 0 } })).toEqual(twoYears);
  expect(changeForm(chosen, { tenure: { year: 1, month: 6, day: 0 } }).instruction).toBe(
    'renewPrincipalAndInterest',
  );
  const recurring = form('RD', { instruction: 'maturityToAccount' });
  expect(changeForm(recurring, { amount: 600 }).instruction).toBe('maturityToAccount');
});

test('a deposit whose tenure is in days pays its interest at the end, and has a code of its own', () => {
  const short = changeForm(form('FD', { payout: 'QIP' }), { tenure: { year: 0, month: 0, day: 90 } });
  expect(short).toMatchObject({ payout: 'Reinvestment', instruction: 'renewPrincipalAndInterest' });
  expect(changeForm(short, { payout: 'MIP' }).payout).toBe('Reinvestment');
  const ending = changeForm(short, { instruction: 'doNoRenew' });
  expect(changeForm(ending, { amount: 9000 }).instruction).toBe('doNoRenew');
  expect(quoteRequest(short, options)).toMatchObject({ interestPayment: 'Days', tenureInDays: 90 });
});

test('the instruction that was preselected for a deposit of days doesn’t stay for a longer one', () => {
  const start = form('FD', { instruction: 'doNoRenew' });
  const short = changeForm(start, { tenure: { year: 0, month: 0, day: 90 } });
  expect(changeForm(short, { tenure: start.tenure }).instruction).toBeUndefined();
});

test('interest that is paid out can’t be renewed', () => {
  expect(instructionsFor(form('FD'))).toContain('renewPrincipalAndInterest');
  expect(instructionsFor(form('FD', { payout: 'MIP' }))).toEqual(['renewPrincipal', 'doNoRenew']);
});

test.each<[DepositKind, object]>([
  ['FD', { tenureInYears: 2, tenureInMonths: 30, interestPayment: 'Reinvestment' }],
  // The bank adds the years itself.
  ['RD', { tenureInYears: 2, tenureInMonths: 6, interestPayment: '' }],
])('the quote of a %s for two and a half years', (kind, request) => {
  const asked = quoteRequest(form(kind, { tenure: { year: 2, month: 6, day: 0 } }), options);
  expect(asked).toMatchObject(request);
});

const slabs = [
  { tenureSlab: '3Years 0Months 0Days', rate: 7.5 },
  { tenureSlab: '2Years', rate: 7.5 },
  { tenureSlab: '1Years 6Months 0Days', rate: 7.25 },
];

test.each([
  [
    { year: 1, month: 6, day: 0 },
    7.25,
    { extraDays: 180, extraRate: 0.25, tenure: { year: 2, month: 0, day: 0 } },
  ],
  [
    { year: 2, month: 11, day: 0 },
    7.23,
    { extraDays: 30, extraRate: 0.27, tenure: { year: 3, month: 0, day: 0 } },
  ],
  [{ year: 1, month: 6, day: 0 }, 7.5, undefined],
  [{ year: 1, month: 6, day: 0 }, undefined, undefined],
  [{ year: 3, month: 0, day: 0 }, 7, undefined],
])('the next better tenure after %j at %s %%', (tenure, rate, better) => {
  const found = betterTenure(slabs, tenure, rate);
  if (better) expect(found).toEqual(better);
  else expect(found).toBeUndefined();
});

test('only a tax saver is booked as one', () => {
  const typeSent = (kind: DepositKind) => configOf(form(kind), { instrumentId: 1 }, options).FDTYPES;
  expect((['FD', 'TD', 'RD'] as const).map(typeSent)).toEqual(['FD', 'TS', undefined]);
});

test('a "Yes" to a nominee only counts once the bank has stored the person, too', () => {
  const config = { user: {}, consentForDepositWithNominee: { value: 'Yes' } } as DepositInCart['config'];
  expect(nomineeAnswer({ id: 1, amount: 5000, config })).toBeUndefined();
});

test.each([
  ['stays', 0, 'Yes'],
  ['is asked for again on another day', 1, undefined],
])('when a deposit is changed, the answer about its nominee %s', (_, daysAgo, answer) => {
  const timeStamp = new Date(Date.now() - daysAgo * 24 * 3_600_000).toISOString();
  const before = {
    user: { nominee: { name: 'Ravi' } },
    consentForDepositWithNominee: { value: 'Yes', timeStamp },
  } as DepositInCart['config'];
  const config = configOf(form('RD'), { instrumentId: 1 }, options, before);
  expect(nomineeAnswer({ id: 1, amount: 500, config })).toBe(answer);
});
