import { HYPHEN_PLACEHOLDER } from '#/core/constants';

const starDigits = (text: string, mark = '*') => text.replace(/\d/g, mark);

interface Mask {
  str?: string;
  /** So many characters from the start lose their digits. */
  maskingTill?: number;
  replaceIcon?: string;
}

export const mask = ({ str, maskingTill = 0, replaceIcon = 'X' }: Mask) =>
  str ? starDigits(str.slice(0, maskingTill), replaceIcon) + str.slice(maskingTill) : undefined;

/** Stars the digits before the last `kept` characters. */
const starHead = (text: string, kept: number) => starDigits(text.slice(0, -kept)) + text.slice(-kept);

export const phoneNoMask = (phone?: string) => (phone ? starHead(phone, 5) : '');

/** The first and the last character before the "@" stay. */
export const emailMaskFormat = (email?: string) =>
  email?.replace(/^(.)(.*)(.@.*)$/, (_, first, middle, rest) => first + '*'.repeat(middle.length) + rest) ??
  '';

export const taxNumberMaskFormat = (tax: string) =>
  tax?.length > 5 ? tax.slice(0, 3) + tax.slice(3, -2).replace(/[a-z\d/-]/gi, '*') + tax.slice(-2) : tax;

export function panMaskFormat(pan?: string) {
  if (!pan) return '****';
  return pan.length > 5 ? pan.slice(0, 3) + pan.slice(3, -2).replace(/[a-z\d]/gi, '*') + pan.slice(-2) : pan;
}

export const pinMaskFormat = (pin?: string) => (pin ? pin.slice(0, 3) + starDigits(pin.slice(3)) : '****');

/** DD/MM/YYYY keeps its day and its century. */
export const dobMaskFormat = (date?: string) =>
  date
    ? date.slice(0, 3) + starDigits(date.slice(3, 5)) + date.slice(5, 8) + starDigits(date.slice(8))
    : '****';

export const accountMaskFormat = (account?: string) => (account ? starHead(account, 4) : '*'.repeat(14));

/** The masked head alone; the last four digits are shown beside it. */
export const accountMaskFormatx = (account?: string) =>
  account ? starDigits(account.trim().slice(0, -4), 'X') : 'X'.repeat(14);

/** The masked head of an account number, in groups. Its visible tail is `emailMask`. */
export const accountMaskString = (account?: string) =>
  account
    ? [account.slice(0, 4), account.slice(4, 8), account.slice(8, 10)]
        .map(part => starDigits(part, 'X'))
        .join(' ')
    : '';

export const emailMask = (account?: string) => account?.slice(10) ?? '';

export function accountNoMaskedString(account: string | undefined, masked: boolean) {
  if (!account) return HYPHEN_PLACEHOLDER;
  if (masked) return accountMaskString(account) + emailMask(account);
  return `${account.slice(0, 4)} ${account.slice(4, 8)} ${account.slice(8)}`;
}

/** Stands for an amount that the customer has hidden. */
export const getMaskedString = () => '*****';
