import { flag, needed, number, openRecord, type Read, record, text } from '#/core/records';
import type { DepositNominee } from '#/features/nominees/types';

// Amounts are rupees; rates are per cent a year.

/** A deposit that the customer holds. */
export const DepositHoldingItem = record({
  serviceProviderAccountId: needed(text),
  /** 14 digits. */
  serviceProviderAccountNumber: text,
  /** What the bank calls its product: a value of `depositType`, or a name to show. */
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

/** What the bank quotes for a deposit. It is booked with all that came with it. */
export const DepositSimulationResult = openRecord({
  instrumentId: number,
  interestRate: number,
  depositInterestRate: number,
  maturityAmount: number,
  /** Takes the place of the maturity amount. */
  amount: number,
  maturityDate: text,
  /** Why there is no quote: a refusal may come as a 200. */
  message: text,
  status: number,
});
export type DepositSimulationResult = Read<typeof DepositSimulationResult>;

/** What becomes of a deposit at its end: an entry of DEPOSITDETAILSACTIONONMATURITY. */
export interface MaturityInstruction {
  label?: string;
  value: number;
  sequence?: number;
}

/** A deposit in the cart. Option codes are those of the bank's global options. */
export interface DepositCartItem {
  lineNumber: 1;
  /** Of a recurring deposit the monthly instalment. */
  totalAmount: number;
  isAllUnits: true;
  /** 73 books a deposit. */
  transactionTypeId: number;
  instrumentId?: number;
  productId: number;
  /** Of the goal that collects what belongs to no other. */
  goalId?: number;
  transactionSubType?: number;
  modeOfTransaction?: number;
  config: DepositConfig;
}

/** What the customer chose, and the quote that it was chosen by. */
export interface DepositConfig {
  simulation: { finalInterest: DepositSimulationResult };
  user: {
    /** Of a fixed deposit. */
    amount?: number;
    tenure: { year: number; month: number; day: number };
    maturityInstruction: MaturityInstruction;
    maturityAmount?: number;
    interestRate?: number;
    /** A value of DEPOSITDETAILSINTERESTPAYMENTFREQUENCY; a recurring deposit has none. */
    interestPayment?: string;
    /** Empty without one. */
    nominee?: DepositNominee;
  };
  FDTYPES?: string | number;
  /** Written when the customer has reviewed the order. */
  consentForDepositWithNominee?: { label: string; value: 'Yes' | 'No'; timeStamp: string };
}
