/** In rupees. */
export interface AmountLimits {
  min?: number;
  max?: number;
  /** Only multiples of it are taken. */
  step?: number;
}

/** Larger numbers lose their last digits. */
const LARGEST = Number.MAX_SAFE_INTEGER;

const AMOUNT = /\d[\d,\s]*(\.?)/;

/** The whole rupees of the first amount in a text: 1500 for "Rs. 1,500.00", 0 when there is none. */
export function amountIn(text: string): number {
  const [digits = ''] = AMOUNT.exec(text) ?? [];
  return Number(digits.replace(/\D/g, ''));
}

/** Whether that amount has paise, or is about to get some. */
export const hasPoint = (text: string) => AMOUNT.exec(text)?.[1] === '.';

/** An amount after a change of its text. What would exceed the largest is refused; taking away always works. */
export function amountAfter(typed: string, current: number, largest = LARGEST): number {
  const amount = amountIn(typed);
  return amount <= largest || amount < current ? amount : current;
}

/** Which limit keeps an amount from being taken. */
export function limitBrokenBy(amount: number, { min = 0, max = LARGEST, step = 1 }: AmountLimits) {
  if (amount < min) return 'min';
  if (amount > max) return 'max';
  return amount % step ? 'step' : undefined;
}
