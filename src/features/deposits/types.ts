import { boolean, type Infer, number, object, required, string } from '#/core/schema';

// Amounts are rupees; rates are per cent a year.

/** A deposit that the customer holds. */
export const DepositHoldingItem = object({
  serviceProviderAccountId: required(string),
  /** 14 digits. */
  serviceProviderAccountNumber: string,
  /** The bank's name for the product: a value of `depositType`, or a name to show. */
  instrumentName: string,
  /** The product's code; `getFDDetails` reads it. */
  instrumentBOSCode: string,
  instrumentCategoryName: string,
  totalInvestedAmount: number,
  maturityAmount: number,
  interestRate: number,
  /** YYYY-MM-DD, perhaps with a time. */
  depositStartDate: string,
  depositMaturityDate: string,
  /** Whether it may be broken early. */
  isSellAllowed: boolean,
});
export type DepositHoldingItem = Infer<typeof DepositHoldingItem>;
