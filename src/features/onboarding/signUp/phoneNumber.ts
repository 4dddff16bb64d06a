import { isValidPhoneNumber } from 'libphonenumber-js/mobile';

/** Plenvia opens accounts in India. */
export const INDIA = { code: 'IN', dial_code: '+91' } as const;
export const NUMBER_LENGTH = 10;

/** Whether this is a valid Indian mobile number. */
export const isMobileNumber = (digits: string) => isValidPhoneNumber(digits, INDIA.code);
