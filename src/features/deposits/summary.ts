import { depositTitleType } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import { roundOffDecimalNumber } from '#/core/money/money';

/** A cell of a deposit's summary. `label` also says which value it shows. */
export interface DepositSummaryRow {
  label: string;
  title?: TextKey;
}

const maturityAmount: DepositSummaryRow = {
  label: depositTitleType.Maturity_Amount,
  title: 'common.maturity_amount',
};
const maturityDate: DepositSummaryRow = {
  label: depositTitleType.Maturity_Date,
  title: 'common.maturity_date',
};
const interestRate: DepositSummaryRow = {
  label: depositTitleType.Interest_Rate,
  title: 'common.interest_rate',
};
const tenure: DepositSummaryRow = { label: depositTitleType.Tenure, title: 'fd.tenure' };
const debitFrom: DepositSummaryRow = { label: depositTitleType.Debit_Form, title: 'common.debit_from' };
const payout: DepositSummaryRow = {
  label: depositTitleType.Interest_Payout,
  title: 'fd.interest_instruction_mod',
};
/** An empty cell, which leaves the one beside it alone on its line. */
const blank: DepositSummaryRow = { label: '' };

/** Two cells on each line. */
export const FDDetails: DepositSummaryRow[] = [
  maturityAmount,
  blank,
  { label: depositTitleType.Investment, title: 'common.investment' },
  debitFrom,
  interestRate,
  tenure,
  payout,
  maturityDate,
];

export const RdDetails: DepositSummaryRow[] = [
  maturityAmount,
  blank,
  { label: depositTitleType.Monthly_Instalment, title: 'fd.rd_amount' },
  debitFrom,
  interestRate,
  tenure,
  maturityDate,
  blank,
];

/** The account that a deposit is paid from, and what happens at maturity. */
export const bankDetails: DepositSummaryRow[] = [
  { label: 'Bank A/c Number', title: 'common.bank_ac_number' },
  payout,
  { label: 'Deposit Amount', title: 'fd.deposit_amount' },
  maturityDate,
  maturityAmount,
  interestRate,
  tenure,
];

/** When interest may be paid, by the bank's codes: at the end, each month, each quarter. */
export const frequencyOptions = [
  { value: 'Reinvestment', isDuringTerm: false },
  { value: 'MIP', isDuringTerm: true },
  { value: 'QIP', isDuringTerm: true },
];

/** In per cent, without rounding errors: 7.3 and 7.1 are 0.2 apart. */
export const intrestRateDifference = (a: number, b: number) => roundOffDecimalNumber(a - b, 3);
