import { roundOffDecimalNumber, truncateDecimal } from '#/core/money';

/** The least that can move, and the least that can stay behind. */
const LEAST = 1000;

/** A holding too small to be parted moves as a whole. */
export const canBeParted = (value: number) => value >= LEAST;

/** What of a holding stays when an amount of it moves. What can't be read as an amount is none. */
export const leftAfter = (value: number, amount: string) =>
  Number(amount) ? Math.max(roundOffDecimalNumber(value - Number(amount), 2), 0) : value;

/**
 * What the bank is told to move for an amount that was typed; nothing while it can't be moved. The customer sees no
 * more than paise: whoever types all of these moves the whole holding, to its last fraction.
 */
export function transferOf(value: number, amount: string) {
  const shown = Number(truncateDecimal(value));
  const moved = Number(amount) || 0;
  if (!canBeParted(value) || moved === shown)
    return { initialAmountInFromGoal: value, transferAmount: value };
  const left = leftAfter(value, amount);
  const isPossible = moved >= LEAST && moved < shown && (left === 0 || left >= LEAST);
  return isPossible ? { initialAmountInFromGoal: shown, transferAmount: moved } : undefined;
}
