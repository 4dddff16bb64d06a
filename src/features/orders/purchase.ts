import { type Fund, minInstalments, planBounds, settingFor, sipSettings } from '#/bank/plans/planSettings';
import type { Folio } from '#/bank/portfolio/folios';
import {
  DEFAULT_AMOUNT_MULTIPLIER,
  DEFAULT_MAX_AMOUNT_DIY,
  DEFAULT_MIN_AMOUNT,
  DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT,
} from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import { findIsDividableAmount } from './multiples';

export type PurchaseKind = 'sip' | 'lumpsum';

/** The folio for the order. Undefined means a new one. */
type OrderFolio = Pick<Folio, 'existingInvestment'> | undefined;

/** The key of a text with the values for its placeholders: `t(message.key, message.values)`. */
export interface OrderMessage {
  key: TextKey;
  values?: Record<string, number>;
}

const DEFAULT_START = 5000;
const MIN_SIP = 100;

/** Whether a fund allows this kind of purchase. */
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
    /**
     * The largest amount that can be typed, by all of the fund's settings. While a large amount is typed, its first
     * digits may fall under another setting, with a lower limit.
     */
    largest: Math.max(...[setting, ...sipSettings(fund)].map(largestOf)),
    ...planBounds(fund, 'sip', amount),
  };
}

/** The minimum is lower for customers who already hold the fund. */
const minLumpsum = (fund: Fund, folio: OrderFolio) =>
  (folio?.existingInvestment && fund?.mutualFundsMinAdditionalInvestmentAmount) ||
  fund?.mutualFundsMinInvestmentAmount;

function lumpsumLimits(fund: Fund, folio: OrderFolio) {
  const max =
    (folio?.existingInvestment && fund?.mutualFundsMaxAdditionalInvestmentAmount) ||
    fund?.mutualFundsMaxInvestmentAmount ||
    DEFAULT_MAX_AMOUNT_DIY;
  return {
    min: minLumpsum(fund, folio) || DEFAULT_MIN_AMOUNT,
    max,
    step: fund?.mutualFundsPurchaseAmountMultiplier || DEFAULT_AMOUNT_MULTIPLIER,
    largest: max,
  };
}

/**
 * The initial amount. If the customer came from the funds with SIPs from ₹100, `mutualFundsMinSIPAmount` is set, and it
 * starts low.
 */
export function startingAmount(
  fund: Fund,
  folio: OrderFolio,
  kind: PurchaseKind,
  mutualFundsMinSIPAmount?: number,
): number {
  const sip = sipSettings(fund).at(mutualFundsMinSIPAmount === MIN_SIP ? 0 : -1);
  return (kind === 'sip' ? sip?.minInstallmentAmount : minLumpsum(fund, folio)) || DEFAULT_START;
}

type SipLimits = ReturnType<typeof sipLimits>;

/** The error for too few instalments. If a larger amount allows this number, it suggests that too. */
function tooFewInstalments(fund: Fund, amount: number, count: number, { minCount }: SipLimits): OrderMessage {
  const larger = sipSettings(fund).find(
    setting => (setting.minInstallmentAmount ?? 0) > amount && count >= minInstalments(setting),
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
 * Validates a purchase. It always checks the whole order. `values` are the checked ones, and only those may be sent.
 */
export function checkPurchase(
  fund: Fund,
  folio: OrderFolio,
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
    /** The possible days of the month for a SIP of this amount. */
    days: sip?.days ?? [],
    message,
    /** The message is about the number of instalments. */
    isCountWrong,
    isValid: !message,
  });

  // Written this way round, so that NaN is an error too.
  if (!(amount >= min && amount <= max)) {
    return result({ key: 'diy.minMaxAndMultiperErrorMsg', values: { min, max, amount_multiper: step } });
  }
  // Paise can't be typed. An order from the cart may have some, and keeps them until its amount is changed.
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
