import { latinDigits } from '../i18n/latinDigits';

/**
 * Finds the code in a text that was just pasted or autofilled, without the digits typed before it and the other numbers
 * of its message: "48", then "₹500: your code is 482913", returns "482913". Undefined unless exactly one number can be
 * the code.
 */
export function pastedCode(text: string, before: string, shortest: number, longest = shortest) {
  const added = latinDigits(text.startsWith(before) ? text.slice(before.length) : text);
  const codes = added.split(/\D+/).filter(({ length }) => length >= shortest && length <= longest);
  return codes.length === 1 ? codes[0] : undefined;
}
