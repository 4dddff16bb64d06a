import type { FundDetailData } from '#/bank/funds/fundRecord';
import { maxInstalments } from '#/bank/plans/planSettings';
import { checkPurchase, isOffered, type PurchaseKind, startingAmount } from './purchase';

const monthlySip = { systematicMethodType: 1, frequency: 4 };
const fund: FundDetailData = {
  instrumentId: 1,
  mutualFundsIsSIPAllowed: true,
  mutualFundsMinInvestmentAmount: 5000,
  mutualFundsMaxInvestmentAmount: 200_000,
  mutualFundsMinAdditionalInvestmentAmount: 1000,
  mutualFundsMaxAdditionalInvestmentAmount: 50_000,
  mutualFundsPurchaseAmountMultiplier: 10,
  mutualFundsSystematicSettings: [
    {
      ...monthlySip,
      minInstallmentAmount: 1000,
      maxInstallmentAmount: 1_000_000,
      multiplier: 1,
      minInstallmentNumber: 6,
      maxInstallmentNumber: 120,
      dates: '5,15,31',
    },
    // This is the setting of an STP.
    { systematicMethodType: 2, frequency: 4, minInstallmentAmount: 10 },
    {
      ...monthlySip,
      minInstallmentAmount: 500,
      maxInstallmentAmount: 50_000,
      multiplier: 100,
      minInstallmentNumber: 12,
    },
  ],
};
const bare: FundDetailData = { instrumentId: 2 };
const held = { existingInvestment: 1 };
const other = { existingInvestment: 0 };

const outOfRange = (min: number, max: number, amount_multiper: number) => ({
  key: 'diy.minMaxAndMultiperErrorMsg',
  values: { min, max, amount_multiper },
});
const notInSteps = (amount_multiper: number) => ({
  key: 'diy.enterAmountMultiplierErrorMsg',
  values: { amount_multiper },
});
const tooFew = (minInstallmentNumber: number) => ({
  key: 'diy.minInstalmentValidationMsg',
  values: { minInstallmentNumber },
});
const raise = (miniInstallmentAmtForValidation: number, min_installment_number: number) => ({
  key: 'diy.minimumInstalmentValidationErrorMsg',
  values: { miniInstallmentAmtForValidation, min_installment_number },
});
const tooMany = (max_installment_number: number) => ({
  key: 'diy.maximumInstalmentValidationErrorMsg',
  values: { max_installment_number },
});

test.each([
  [800, undefined, undefined],
  [850, undefined, notInSteps(100)],
  [1500, 12, undefined],
  [1500.5, 12, undefined],
  [1000, 6, undefined],
  [300, undefined, outOfRange(500, 50_000, 100)],
  [0, undefined, outOfRange(500, 50_000, 100)],
  [Number.NaN, undefined, outOfRange(500, 50_000, 100)],
  [1_000_001, 12, outOfRange(1000, 1_000_000, 1)],
  [800, 8, raise(1000, 12)],
  // No amount allows so few instalments.
  [800, 5, tooFew(12)],
  [1500, Number.NaN, tooFew(6)],
  [1500, undefined, tooMany(120)],
])('a SIP of ₹%d, %s times', (amount, count, message) => {
  const check = checkPurchase(fund, undefined, 'sip', amount, count);
  expect(check.message).toEqual(message);
  expect(check.isValid).toBe(!message);
  expect(check.isCountWrong).toBe(/instalment/i.test(message?.key ?? ''));
});

test.each([
  ['a first purchase', fund, undefined, 5000, undefined],
  ['a first purchase, too small', fund, other, 1000, outOfRange(5000, 200_000, 10)],
  ['more of what is held', fund, held, 1000, undefined],
  ['more of what is held, too much', fund, held, 60_000, outOfRange(1000, 50_000, 10)],
  ['not a multiple', fund, held, 1005, notInSteps(10)],
  ['a fund without limits', bare, held, 500, undefined],
  ['a fund without limits, too small', bare, held, 499, outOfRange(500, 1_000_000_000, 1)],
  ['no record', undefined, undefined, 500, undefined],
])('a lump sum: %s', (_, record, folio, amount, message) => {
  expect(checkPurchase(record, folio, 'lumpsum', amount).message).toEqual(message);
});

test('an order contains the validated values; only a SIP has instalments and days', () => {
  const sip = checkPurchase(fund, undefined, 'sip', 1500.5, 12);
  expect(sip.values).toEqual({ kind: 'sip', amount: 1500.5, count: 12 });
  expect(sip.days).toEqual(['5', '15']);
  expect(checkPurchase(fund, undefined, 'lumpsum', 5000, 12).values).toEqual({
    kind: 'lumpsum',
    amount: 5000,
  });
});

test('a SIP without an end runs for as long as its fund allows', () => {
  expect([maxInstalments(fund, 800), maxInstalments(fund, 1500)]).toEqual([360, 120]);
});

test('an amount can be typed up to the fund’s largest limit, even while its first digits are below all limits', () => {
  const { limits, isValid } = checkPurchase(fund, undefined, 'sip', 100);
  expect(isValid).toBe(false);
  expect(limits.largest).toBe(1_000_000);
});

test.each<
  [string, FundDetailData | undefined, typeof held | undefined, PurchaseKind, number | undefined, number]
>([
  ['a SIP', fund, undefined, 'sip', undefined, 1000],
  ['a SIP that was chosen from the list of SIPs from ₹100', fund, undefined, 'sip', 100, 500],
  ['a SIP without settings', bare, undefined, 'sip', undefined, 5000],
  ['a lump sum', fund, other, 'lumpsum', undefined, 5000],
  ['a lump sum for what is held', fund, held, 'lumpsum', undefined, 1000],
  ['a lump sum without limits', undefined, held, 'lumpsum', undefined, 5000],
])('%s starts at the right amount', (_, record, folio, kind, least, amount) => {
  expect(startingAmount(record, folio, kind, least)).toBe(amount);
});

test('a SIP has to be allowed and have a setting; a lump sum only has to be allowed', () => {
  const offers = (record?: FundDetailData) => [isOffered(record, 'sip'), isOffered(record, 'lumpsum')];
  expect(offers(fund)).toEqual([true, false]);
  expect(offers({ ...bare, mutualFundsIsSIPAllowed: true, mutualFundsIsPurchaseAllowed: true })).toEqual([
    false,
    true,
  ]);
  expect(offers()).toEqual([false, false]);
});
