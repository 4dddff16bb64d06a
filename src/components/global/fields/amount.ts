/** In rupees. */
export interface AmountLimits {
  min?: number;
  max?: number;
  /** Only multiples of it are taken. */
  step?: number;
}

/** Larger numbers lose their last digits. */
const LARGEST = Number.MAX_SAFE_INTEGER;

const WRITTEN =
  /^\s*(?:₹|rs\.?|inr)?\s*((?:[\d,]*|\d{1,3}(?:\s\d{2,3})+)(?:\.\d*)?)\s*(?:\/-)?\s*(?:only)?\s*$/i;

/**
 * The number of an amount, however it is written: "1,500.00" for "Rs. 1,500.00/-". Undefined for a text with more in it
 * ("₹1.25 L", "₹5,000 24 Dec"): a part of that would be another amount.
 */
export const numberOfAmount = (text: string) => WRITTEN.exec(text)?.[1];

/**
 * An amount in whole rupees after a change of its text. What is no amount, or would exceed the largest, is refused; taking
 * away always works.
 */
export function amountAfter(typed: string, current: number, largest = LARGEST): number {
  const [rupees] = numberOfAmount(typed)?.split('.') ?? [];
  if (rupees === undefined) return current;
  const amount = Number(rupees.replace(/\D/g, ''));
  return amount <= largest || amount < current ? amount : current;
}

/** Which limit keeps an amount from being taken. */
export function limitBrokenBy(amount: number, { min = 0, max = LARGEST, step = 1 }: AmountLimits) {
  if (amount < min) return 'min';
  if (amount > max) return 'max';
  return amount % step ? 'step' : undefined;
}
