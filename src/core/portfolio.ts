/** What a monthly amount grows to, each instalment paid at the start of its month. The rate is a year's, in percent. */
export function calculateFutureValue(monthlyAmount: number, years: number, rate: number): string {
  const months = years * 12;
  const monthlyRate = rate / 100 / 12;
  const growth = monthlyRate ? (((1 + monthlyRate) ** months - 1) / monthlyRate) * (1 + monthlyRate) : months;
  return String(Math.round(monthlyAmount * growth));
}

/** What an amount comes to after some years, a part of one included, at a yearly rate in percent. */
export const calculateFv = (amount: number, years: number, rate: number) =>
  amount * (1 + rate / 100) ** years;

/** A target as typed, in the money of the month in which it is due. Within the first year prices count as they are. */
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

/** The first of some fields that has a value; 0 is one. */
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

/** A fund without any yearly return has nothing to calculate with. */
export const hasInvestmentReturnsCalculator = (fund?: FundReturns | null) =>
  Boolean(
    fund?.mutualFundsReturnFor1Year ||
      fund?.mutualFundsReturnFor2Year ||
      fund?.mutualFundsReturnFor3Year ||
      fund?.mutualFundsReturnFor5Year,
  );
