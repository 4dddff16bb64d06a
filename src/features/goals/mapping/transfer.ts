import { roundOffDecimalNumber, truncateDecimal } from '#/core/money/money';

/**
 * The smallest amount that can be moved, and that can stay behind. The text `after_the_mapping_the_amount` repeats it.
 */
const MIN_AMOUNT = 1000;

/** Smaller holdings can only be moved as a whole. */
export const canBeSplit = (value: number) => value >= MIN_AMOUNT;

/** The value that stays when an amount is moved. An amount that can't be read counts as 0. */
export const remainingAfter = (value: number, amount: string) =>
  Number(amount) ? Math.max(roundOffDecimalNumber(value - Number(amount), 2), 0) : value;

/**
 * The amounts to send to the bank for what was typed. Undefined if it can't be moved. The screen shows no fractions of
 * a paisa, so typing the full amount moves the whole holding, including its fraction.
 */
export function transferOf(value: number, amount: string) {
  // The holding's value isn't known. The bank would be asked to move ₹0.
  if (!value) return undefined;
  const shown = Number(truncateDecimal(value));
  const moved = Number(amount) || 0;
  if (!canBeSplit(value) || moved === shown) return { initialAmountInFromGoal: value, transferAmount: value };
  const left = remainingAfter(value, amount);
  const isPossible = moved >= MIN_AMOUNT && moved < shown && (left === 0 || left >= MIN_AMOUNT);
  return isPossible ? { initialAmountInFromGoal: shown, transferAmount: moved } : undefined;
}
