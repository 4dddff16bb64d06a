import { HYPHEN_PLACEHOLDER } from '#/core/constants';

const maskDigits = (text: string, mark = '*') => text.replace(/\d/g, mark);

interface Mask {
  str?: string;
  /** How many characters from the start have their digits masked. */
  maskingTill?: number;
  replaceIcon?: string;
}

export const mask = ({ str, maskingTill = 0, replaceIcon = 'X' }: Mask) =>
  str ? maskDigits(str.slice(0, maskingTill), replaceIcon) + str.slice(maskingTill) : undefined;

/** Masks the digits before the last `visibleCount` characters. */
const maskStart = (text: string, visibleCount: number) =>
  maskDigits(text.slice(0, -visibleCount)) + text.slice(-visibleCount);

export const phoneNoMask = (phone?: string) => (phone ? maskStart(phone, 5) : '');

/** Shows the first and the last character before the "@". */
export const emailMaskFormat = (email?: string) =>
  email?.replace(/^(.)(.*)(.@.*)$/, (_, first, middle, rest) => first + '*'.repeat(middle.length) + rest) ??
  '';

export const taxNumberMaskFormat = (tax: string) =>
  tax?.length > 5 ? tax.slice(0, 3) + tax.slice(3, -2).replace(/[a-z\d/-]/gi, '*') + tax.slice(-2) : tax;

export function panMaskFormat(pan?: string) {
  if (!pan) return '****';
  return pan.length > 5 ? pan.slice(0, 3) + pan.slice(3, -2).replace(/[a-z\d]/gi, '*') + pan.slice(-2) : pan;
}

export const pinMaskFormat = (pin?: string) => (pin ? pin.slice(0, 3) + maskDigits(pin.slice(3)) : '****');

/** Shows the day and the century of a DD/MM/YYYY date. */
export const dobMaskFormat = (date?: string) =>
  date
    ? date.slice(0, 3) + maskDigits(date.slice(3, 5)) + date.slice(5, 8) + maskDigits(date.slice(8))
    : '****';

export const accountMaskFormat = (account?: string) => (account ? maskStart(account, 4) : '*'.repeat(14));

/** Only the masked part. The last four digits are shown separately. */
export const accountMaskFormatx = (account?: string) =>
  account ? maskDigits(account.trim().slice(0, -4), 'X') : 'X'.repeat(14);

/** The masked part of an account number, in groups. */
export const accountMaskString = (account?: string) =>
  account
    ? [account.slice(0, 4), account.slice(4, 8), account.slice(8, 10)]
        .map(part => maskDigits(part, 'X'))
        .join(' ')
    : '';

/** The visible end of an account number, despite the name. */
export const emailMask = (account?: string) => account?.slice(10) ?? '';

export function accountNoMaskedString(account: string | undefined, masked: boolean) {
  if (!account) return HYPHEN_PLACEHOLDER;
  if (masked) return accountMaskString(account) + emailMask(account);
  return `${account.slice(0, 4)} ${account.slice(4, 8)} ${account.slice(8)}`;
}

/** Shown in place of an amount that the customer has hidden. */
export const getMaskedString = () => '*****';
