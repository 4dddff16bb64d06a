import { flag, needed, number, type Read, record, text } from '#/core/records';

// Amounts are rupees; rates are per cent a year.

/** A deposit that the customer holds. */
export const DepositHoldingItem = record({
  serviceProviderAccountId: needed(text),
  /** 14 digits. */
  serviceProviderAccountNumber: text,
  /** The bank's name for the product: a value of `depositType`, or a name to show. */
  instrumentName: text,
  /** The product's code; `getFDDetails` reads it. */
  instrumentBOSCode: text,
  instrumentCategoryName: text,
  totalInvestedAmount: number,
  maturityAmount: number,
  interestRate: number,
  /** YYYY-MM-DD, perhaps with a time. */
  depositStartDate: text,
  depositMaturityDate: text,
  /** Whether it may be broken early. */
  isSellAllowed: flag,
});
export type DepositHoldingItem = Read<typeof DepositHoldingItem>;
