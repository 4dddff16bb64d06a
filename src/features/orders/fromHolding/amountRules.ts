import type { FolioHolding } from '#/bank/portfolio/types';
import { roundOffDecimalNumber, truncateDecimal } from '#/core/money/money';
import { AMOUNT_FORMAT_REGEX } from '#/core/validation/patterns';
import { decimalAfter, findIsDividableAmount, findIsDividableUnitUpToThreeDigit } from '../multiples';
import type { OrderMessage } from '../purchase';

export interface OrderAmountLimits {
  min: number;
  max: number;
  step: number;
}

/** The rules for the amount. Single orders and instalments of a plan have different ones. */
interface AmountRule {
  isMultiple: (amount: number, step: number) => boolean;
  /** The highest possible amount, with paise. */
  capOf: (amount: number) => number;
}

const cut = (amount: number) => Number(truncateDecimal(amount, 2));
const round = (amount: number) => roundOffDecimalNumber(amount, 2);

export const AMOUNT_RULES = {
  once: { isMultiple: findIsDividableAmount, capOf: cut },
  /** For an order of everything, which needn't be a multiple. */
  all: { isMultiple: () => true, capOf: cut },
  withdrawal: { isMultiple: findIsDividableAmount, capOf: round },
  transfer: { isMultiple: findIsDividableUnitUpToThreeDigit, capOf: round },
} satisfies Record<string, AmountRule>;

/** The value of the units without rounding errors: 3 at ₹12.34 are ₹37.02, not ₹37.0199…. */
export const marketValueOf = ({ sellableQuantity = 0, currentPricePerUnit = 0 }: FolioHolding) =>
  roundOffDecimalNumber(sellableQuantity * currentPricePerUnit, 8);

/**
 * Everything that can be sold, as the form shows it. Amounts are rounded down: nobody can sell a paisa more than they
 * have.
 */
export const fullAmountOf = (holding: FolioHolding) => ({
  amount: truncateDecimal(marketValueOf(holding), 2),
  unit: truncateDecimal(holding.sellableQuantity ?? 0, 3),
});

/** The field's value after a change of its text. It accepts two decimals at most. */
export const decimalAmountAfter = (typed: string, current: string) => decimalAfter(typed, current, 2);

/** The error of an amount, if it can't be taken from the holding. */
export function amountProblem(
  typed: string,
  { min, max, step }: OrderAmountLimits,
  holding: FolioHolding,
  { isMultiple, capOf }: AmountRule,
): OrderMessage | undefined {
  const amount = Number(typed.replace(AMOUNT_FORMAT_REGEX, ''));
  const highest = Math.min(max, marketValueOf(holding));
  if (amount > capOf(highest)) return { key: 'common.error_max_unit_and_amount' };
  const isValid = amount >= min && amount <= highest && isMultiple(amount, step);
  return isValid
    ? undefined
    : { key: 'diy.minimumMultiplesPerInstalment', values: { min, amount_multiper: step } };
}
