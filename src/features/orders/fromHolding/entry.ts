import type { FolioHolding } from '#/bank/portfolio/types';
import { roundOffDecimalNumber, truncateDecimal } from '#/core/money';
import { AMOUNT_FORMAT_REGEX } from '#/core/patterns';
import { decimalAfter, findIsDividableAmount, findIsDividableUnitUpToThreeDigit } from '../multiples';
import type { OrderMessage } from '../purchase';

export interface AmountLimits {
  min: number;
  max: number;
  step: number;
}

/** How an order is judged that goes out once, and how the instalments of a plan are. */
interface AmountRule {
  isMultiple: (amount: number, step: number) => boolean;
  /** What may be ordered at most, to the paisa. */
  capOf: (amount: number) => number;
}

const cut = (amount: number) => Number(truncateDecimal(amount, 2));
const round = (amount: number) => roundOffDecimalNumber(amount, 2);

export const AMOUNT_RULES = {
  once: { isMultiple: findIsDividableAmount, capOf: cut },
  /** All that there is, whatever the steps. */
  all: { isMultiple: () => true, capOf: cut },
  withdrawal: { isMultiple: findIsDividableAmount, capOf: round },
  transfer: { isMultiple: findIsDividableUnitUpToThreeDigit, capOf: round },
} satisfies Record<string, AmountRule>;

/** What units are worth, without what binary numbers add or lose: 3 at ₹12.34 are ₹37.02, not ₹37.0199… */
export const worthOf = ({ sellableQuantity = 0, currentPricePerUnit = 0 }: FolioHolding) =>
  roundOffDecimalNumber(sellableQuantity * currentPricePerUnit, 8);

/** All that can be sold, as a form would hold it. Both are cut: nobody can sell a paisa more than they have. */
export const allOf = (holding: FolioHolding) => ({
  amount: truncateDecimal(worthOf(holding), 2),
  unit: truncateDecimal(holding.sellableQuantity ?? 0, 3),
});

/** A field for an amount after a change of its text. More than two decimals can't be typed. */
export const amountAfter = (typed: string, current: string) => decimalAfter(typed, current, 2);

/** Why an amount can't be taken out of a holding; undefined when it can. */
export function amountProblem(
  typed: string,
  { min, max, step }: AmountLimits,
  holding: FolioHolding,
  { isMultiple, capOf }: AmountRule,
): OrderMessage | undefined {
  const amount = Number(typed.replace(AMOUNT_FORMAT_REGEX, ''));
  const most = Math.min(max, worthOf(holding));
  if (amount > capOf(most)) return { key: 'common.error_max_unit_and_amount' };
  const isTaken = amount >= min && amount <= most && isMultiple(amount, step);
  return isTaken
    ? undefined
    : { key: 'diy.minimumMultiplesPerInstalment', values: { min, amount_multiper: step } };
}
