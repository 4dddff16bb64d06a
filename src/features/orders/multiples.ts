import { numberOfAmount } from '#/components/global/fields/amount';
import { roundOffDecimalNumber, truncateDecimal } from '#/core/money';

const nearestMultiple = (value: number, step: number) => Math.round(value / step) * step;

/** Whether an amount is a multiple of a step, to the paisa. */
export const findIsDividableAmount = (amount: number, step: number) =>
  roundOffDecimalNumber(nearestMultiple(amount, step), 2) === amount;

/** The same for units, which are counted in thousandths. */
export const findIsDividableAmountUptoThree = (units: number, step: number) =>
  Number(truncateDecimal(nearestMultiple(units, step), 3)) === units;

/** The instalments of an STP are measured in a way of their own: what is left over counts from a thousandth on. */
export function findIsDividableUnitUpToThreeDigit(value: number, step: number): boolean {
  if (!value || !step) return false;
  return step === 0.0001 || value === 1 || Math.round((value % step) * 1000) === 0;
}

/** A typed number without all that doesn't belong to it: "₹1,500.50" is "1500.50". */
export function formatAmount(typed: string | number): string {
  const [whole, ...decimals] = String(typed)
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
}

/**
 * A field for paise or for units after a change of its text, without commas. What is no such number, or is longer, is
 * refused: a part of a pasted amount would be another amount.
 */
export function decimalAfter(typed: string, current: string, places: number, longest = 10): string {
  const text = formatAmount(numberOfAmount(typed) ?? current);
  const [, decimals = ''] = text.split('.');
  if (decimals.length > places) return current;
  // What the form itself has filled in may be longer, and can be shortened.
  return text.length <= longest || text.length < current.length ? text : current;
}
