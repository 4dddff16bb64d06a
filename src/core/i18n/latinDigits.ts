/**
 * Converts the digits of Indian scripts, Arabic and Urdu to Latin ones, which all other code expects: "५०००" becomes
 * "5000". The last four bits of a digit's character code count from 0 in Arabic and Urdu, from 6 in the Indian scripts.
 */
export const latinDigits = (text: string) =>
  text
    .replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) & 15))
    .replace(/[०-९০-৯੦-੯૦-૯୦-୯௦-௯౦-౯೦-೯൦-൯]/g, digit => String((digit.charCodeAt(0) & 15) - 6))
    // The decimal point between Arabic digits. Without it, 1.5 would be 15.
    .replace('٫', '.');
