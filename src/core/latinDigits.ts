/**
 * Turns the digits of Indian scripts into Latin ones, which everything else here reads: "५०००" is "5000". In each of
 * these scripts the last four bits of a digit's character code count from 6.
 */
export const latinDigits = (text: string) =>
  text.replace(/[०-९০-৯੦-੯૦-૯୦-୯௦-௯౦-౯೦-೯൦-൯]/g, digit => String((digit.charCodeAt(0) & 15) - 6));
