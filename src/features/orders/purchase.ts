import { type Fund, fewestInstalments, planBounds, settingFor, sipSettings } from '#/bank/plans/planSettings';
import type { Folio } from '#/bank/portfolio/folios';
import {
  DEFAULT_AMOUNT_MULTIPLIER,
  DEFAULT_MAX_AMOUNT_DIY,
  DEFAULT_MIN_AMOUNT,
  DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT,
} from '#/core/constants';
import type { TextKey } from '#/core/i18n';
import { findIsDividableAmount } from './multiples';

export type PurchaseKind = 'sip' | 'lumpsum';

/** Where an order is to go; undefined for a new folio. */
type Target = Pick<Folio, 'existingInvestment'> | undefined;

/** A text of the app with what it names: `t(message.key, message.values)`. */
export interface OrderMessage {
  key: TextKey;
  values?: Record<string, number>;
}

const DEFAULT_START = 5000;
const LEAST_SIP = 100;

/** Whether a fund can be bought in this way at all. */
export const isOffered = (fund: Fund, kind: PurchaseKind) =>
  kind === 'sip'
    ? Boolean(fund?.mutualFundsIsSIPAllowed) && sipSettings(fund).length > 0
    : Boolean(fund?.mutualFundsIsPurchaseAllowed);

function sipLimits(fund: Fund, amount: number) {
  const setting = settingFor(fund, 'sip', amount) ?? {};
  const largestOf = ({ maxInstallmentAmount }: typeof setting) =>
    maxInstallmentAmount || DEFAULT_MAX_AMOUNT_DIY;
  return {
    min: setting.minInstallmentAmount || DEFAULT_MIN_AMOUNT,
    max: largestOf(setting),
    step: setting.multiplier || DEFAULT_AMOUNT_MULTIPLIER,
    /** What the field takes: on the way to a large amount a smaller one may be out of bounds. */
    largest: Math.max(...[setting, ...sipSettings(fund)].map(largestOf)),
    ...planBounds(fund, 'sip', amount),
  };
}

/** Whoever holds the fund already may buy more of it in smaller amounts. */
const leastLumpsum = (fund: Fund, folio: Target) =>
  (folio?.existingInvestment && fund?.mutualFundsMinAdditionalInvestmentAmount) ||
  fund?.mutualFundsMinInvestmentAmount;

function lumpsumLimits(fund: Fund, folio: Target) {
  const max =
    (folio?.existingInvestment && fund?.mutualFundsMaxAdditionalInvestmentAmount) ||
    fund?.mutualFundsMaxInvestmentAmount ||
    DEFAULT_MAX_AMOUNT_DIY;
  return {
    min: leastLumpsum(fund, folio) || DEFAULT_MIN_AMOUNT,
    max,
    step: fund?.mutualFundsPurchaseAmountMultiplier || DEFAULT_AMOUNT_MULTIPLIER,
    largest: max,
  };
}

/**
 * What a form proposes before the customer types. Who came for funds that take ₹100 a month, which is then
 * `mutualFundsMinSIPAmount`, starts small.
 */
export function startingAmount(
  fund: Fund,
  folio: Target,
  kind: PurchaseKind,
  mutualFundsMinSIPAmount?: number,
): number {
  const sip = sipSettings(fund).at(mutualFundsMinSIPAmount === LEAST_SIP ? 0 : -1);
  return (kind === 'sip' ? sip?.minInstallmentAmount : leastLumpsum(fund, folio)) || DEFAULT_START;
}

type SipLimits = ReturnType<typeof sipLimits>;

/** Too few instalments: where a larger amount allows as many, the customer may also raise it. */
function tooFewInstalments(fund: Fund, amount: number, count: number, { minCount }: SipLimits): OrderMessage {
  const larger = sipSettings(fund).find(
    setting => (setting.minInstallmentAmount ?? 0) > amount && count >= fewestInstalments(setting),
  );
  if (!larger) return { key: 'diy.minInstalmentValidationMsg', values: { minInstallmentNumber: minCount } };
  return {
    key: 'diy.minimumInstalmentValidationErrorMsg',
    values: {
      miniInstallmentAmtForValidation: larger.minInstallmentAmount!,
      min_installment_number: minCount,
    },
  };
}

/**
 * Whether an order is one that the fund takes. It always judges the whole order as it stands, and `values` are what was
 * judged: an order that is sent carries these and no others.
 */
export function checkPurchase(
  fund: Fund,
  folio: Target,
  kind: PurchaseKind,
  amount: number,
  count = DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT,
) {
  const sip = kind === 'sip' ? sipLimits(fund, amount) : undefined;
  const limits = sip ?? lumpsumLimits(fund, folio);
  const { min, max, step } = limits;
  const result = (message?: OrderMessage, isCountWrong = false) => ({
    values: { kind, amount, count: sip && count },
    limits,
    /** The days of the month on which a SIP of this amount can run. */
    days: sip?.days ?? [],
    message,
    /** It is the number of instalments that has to change, or the amount. */
    isCountWrong,
    isValid: !message,
  });

  // An amount that is no number is on neither side of a limit.
  if (!(amount >= min && amount <= max)) {
    return result({ key: 'diy.minMaxAndMultiperErrorMsg', values: { min, max, amount_multiper: step } });
  }
  // Nobody types paise. An order that is in the cart with some keeps them until its amount is changed.
  if (!findIsDividableAmount(Math.trunc(amount), step)) {
    return result({ key: 'diy.enterAmountMultiplierErrorMsg', values: { amount_multiper: step } });
  }
  if (sip && !(count >= sip.minCount)) return result(tooFewInstalments(fund, amount, count, sip), true);
  if (sip && count > sip.maxCount) {
    const values = { max_installment_number: sip.maxCount };
    return result({ key: 'diy.maximumInstalmentValidationErrorMsg', values }, true);
  }
  return result();
}
