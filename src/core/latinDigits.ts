/**
 * Digits as keyboards of Indian scripts type them, as everything else here reads them: "५०००" is "5000". In each of the
 * scripts the last four bits of their codes count from 6.
 */
export const latinDigits = (text: string) =>
  text.replace(/[०-९০-৯੦-੯૦-૯୦-୯௦-௯౦-౯೦-೯൦-൯]/g, digit => String((digit.charCodeAt(0) & 15) - 6));
