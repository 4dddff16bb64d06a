import type { FundDetailData } from '#/bank/funds/fundRecord';
import { DEFAULT_MAX_QUANTITY, DEFAULT_MIN_QUANTITY, DEFAULT_QUANTITY_MULTIPLIER } from '#/core/constants';
import { truncateDecimal } from '#/core/money/money';
import { AMOUNT_FORMAT_REGEX } from '#/core/validation/patterns';
import { decimalAfter, findIsDividableAmountUptoThree } from './multiples';
import type { OrderMessage } from './purchase';

/** The value of a field for units after a change of its text. It accepts three decimals at most. */
export const unitsAfter = (typed: string, current: string) => decimalAfter(typed, current, 3);

/** The limits for a sale of units, with the typed number. If the available units aren't known, none can be sold. */
export function unitValidationForEditCart(
  typed: string,
  fund: FundDetailData | undefined,
  { sellableQuantity = 0 }: { sellableQuantity?: number },
) {
  return {
    text: Number(typed.replace(AMOUNT_FORMAT_REGEX, '')),
    min: fund?.mutualFundsMinRedemptionQuantity || DEFAULT_MIN_QUANTITY,
    minMax: Math.min(sellableQuantity, fund?.mutualFundsMaxRedemptionQuantity || DEFAULT_MAX_QUANTITY),
    amount_multiper: fund?.mutualFundsRedemptionQuantityMultiplier || DEFAULT_QUANTITY_MULTIPLIER,
  };
}

/** The error of a number of units, if it can't be sold. */
export function unitsProblem(
  ...order: Parameters<typeof unitValidationForEditCart>
): OrderMessage | undefined {
  const { text: units, min, minMax, amount_multiper } = unitValidationForEditCart(...order);
  if (units > Number(truncateDecimal(minMax, 3))) {
    return { key: units > 1 ? 'common.error_max_units' : 'common.error_max_unit' };
  }
  const isValid = units >= min && findIsDividableAmountUptoThree(units, amount_multiper);
  return isValid ? undefined : { key: 'diy.minimumMultiplesPerInstalment', values: { min, amount_multiper } };
}
