/** Future value of a monthly investment, paid at the start of each month. The rate is per year, in percent. */
export function calculateFutureValue(monthlyAmount: number, years: number, rate: number): string {
  const months = years * 12;
  const monthlyRate = rate / 100 / 12;
  const growth = monthlyRate ? (((1 + monthlyRate) ** months - 1) / monthlyRate) * (1 + monthlyRate) : months;
  return String(Math.round(monthlyAmount * growth));
}

/** Future value of a single amount after some years, which may be a fraction. The rate is per year, in percent. */
export const calculateFv = (amount: number, years: number, rate: number) =>
  amount * (1 + rate / 100) ** years;

/**
 * Adds inflation to a target amount, up to the month in which it is due. A target due within a year has no inflation,
 * and the result is undefined.
 */
export function calculateInvestment(
  target: string,
  months: number | string,
  rate: string,
): string | undefined {
  const amount = Number.parseInt(target.replaceAll(',', ''), 10);
  if (!(amount > 0 && Number(months) > 11)) return undefined;
  return String(Math.round(calculateFv(amount, Number(months) / 12, Number(rate))));
}

/** The years that a slider's position stands for. */
export const convertToYears = (fraction: number, longest = 15) =>
  Math.round(Math.min(Math.max(fraction * longest, 0), longest));

export const roundToTwoDecimalPlaces = (value: number) => Math.round(value * 100) / 100;

/** The value of the first field that has one. 0 counts as a value. */
export function getNonNullValue<T extends object>(record: T | null | undefined, fields: (keyof T)[]) {
  const field = fields.find(name => record?.[name] !== null && record?.[name] !== undefined);
  return field === undefined ? null : record![field];
}

interface FundReturns {
  mutualFundsReturnFor1Year?: number | null;
  mutualFundsReturnFor2Year?: number | null;
  mutualFundsReturnFor3Year?: number | null;
  mutualFundsReturnFor5Year?: number | null;
}

/** Without any yearly return a fund's calculator has nothing to work with. */
export const hasInvestmentReturnsCalculator = (fund?: FundReturns | null) =>
  Boolean(
    fund?.mutualFundsReturnFor1Year ||
      fund?.mutualFundsReturnFor2Year ||
      fund?.mutualFundsReturnFor3Year ||
      fund?.mutualFundsReturnFor5Year,
  );
