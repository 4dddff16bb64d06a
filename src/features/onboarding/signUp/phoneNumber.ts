import { isValidPhoneNumber } from 'libphonenumber-js/mobile';
import { getNumericText } from '#/components/global/text/shaping';

/** Plenvia opens accounts in India. */
export const INDIA = { code: 'IN', dial_code: '+91' } as const;
export const NUMBER_LENGTH = 10;

/** The number in what was typed, pasted or filled in by the phone, which knows it with the code of the country. */
export const numberIn = (text: string) =>
  getNumericText(text.replace(/^\s*\+91/, '')).slice(0, NUMBER_LENGTH);

/** Whether a mobile phone in India can have this number. */
export const isMobileNumber = (digits: string) => isValidPhoneNumber(digits, INDIA.code);
