import { HYPHEN_PLACEHOLDER } from './constants';

/** A number, or digits as typed or as shown: "1,25,000.50". A missing one has no text. */
export type Amount = number | string | null | undefined;

const CRORE = 10_000_000;
const LAKH = 100_000;

const plain = (amount: Amount) => String(amount ?? '').replace(/,/g, '');

/** A gain on nothing invested is no number either. */
const isMissing = (amount: Amount) => plain(amount).trim() === '' || !Number.isFinite(Number(plain(amount)));

/** Commas the Indian way: 1,25,00,000. What stands behind the point is left alone. */
export const currencyFormatter = (amount: Amount) =>
  plain(amount).replace(/^(-?\d+)/, whole => whole.replace(/(\d)(?=(\d\d)+\d$)/g, '$1,'));

/** Puts the rupee sign before an amount, behind its minus. */
export const addCurrency = (amount: Amount) => currencyFormatter(amount).replace(/^(-?)(?=.)/, '$1₹');

/** With so many decimals; without a number for them, with the decimals it has. */
export const currencyFormatterWithRupee = (amount: Amount, decimals?: number) =>
  addCurrency(decimals === undefined ? amount : toFixedNumber(amount, decimals));

/** In full: "₹1,25,000", and with paise "₹1,25,000.50". */
export const customCurrencyFormatter = (amount: Amount) =>
  addCurrency(addDecimalIfNumberIsNotWhole(amount, 2));

/** In short: "1.25 L", "2.50 Cr". Below a lakh an amount is short enough in full. It is cut, never rounded up. */
export function shorthandFormatter(amount: Amount, decimals = 2): string {
  if (isMissing(amount)) return '';
  const value = Number(plain(amount));
  const size = Math.abs(value);
  const shorten = (unit: number) => toFixedNumber(truncateDecimal(value / unit, decimals), decimals);
  if (size >= CRORE) return `${currencyFormatter(shorten(CRORE))} Cr`;
  if (size >= LAKH) return `${shorten(LAKH)} L`;
  return currencyFormatter(addDecimalIfNumberIsNotWhole(truncateDecimal(value, decimals), decimals));
}

export const shorthandFormatterWithCurrency = (amount: Amount, decimals?: number) =>
  addCurrency(shorthandFormatter(amount, decimals));

// Numbers

/** What rounds to nought has no minus. */
export const toFixedNumber = (value: Amount, decimals: number) =>
  isMissing(value)
    ? ''
    : Number(plain(value))
        .toFixed(decimals)
        .replace(/^-(?=[0.]+$)/, '');

export const roundOffDecimalNumber = (value: number, decimals: number) => Number(value.toFixed(decimals));

/** Cut, not rounded: 12.349 is "12.34". */
export function truncateDecimal(value: Amount, decimals = 2): string {
  if (isMissing(value)) return '';
  // Eight places are more than any quantity has, and mend 1.15 when it is held as 1.1499999999999999.
  const [whole, fraction] = Number(plain(value)).toFixed(8).split('.');
  return String(Number(`${whole}.${fraction.slice(0, decimals)}`));
}

export const addDecimalIfNumberIsNotWhole = (value: Amount, decimals: number) =>
  Number.isInteger(Number(plain(value))) ? plain(value) : toFixedNumber(value, decimals);

/** All that follows the whole part, with its point: ".78", ".5 units". */
export const getAfterDecimalValue = (amount: string) => /\..*/.exec(amount)?.[0] ?? '';

export const removeDecimal = (value: string) => value.split('.')[0];

/** A return: "12.34%". */
export const formatPercentageString = (value: Amount) =>
  isMissing(value) ? HYPHEN_PLACEHOLDER : `${truncateDecimal(value)}%`;
