import { latinDigits } from '../i18n/latinDigits';

/**
 * Finds the code in a text that was just pasted or autofilled, without the digits typed before it and the other numbers
 * of its message: "48", then "₹500: your code is 482913", returns "482913". Undefined unless exactly one number can be
 * the code.
 */
export function pastedCode(text: string, previousText: string, minLength: number, maxLength = minLength) {
  const added = latinDigits(text.startsWith(previousText) ? text.slice(previousText.length) : text);
  const codes = added.split(/\D+/).filter(({ length }) => length >= minLength && length <= maxLength);
  return codes.length === 1 ? codes[0] : undefined;
}
