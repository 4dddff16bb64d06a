import dayjs from 'dayjs';
import { nextId } from '../bank.ts';
import { sum, twoDecimals } from './figures.ts';
import type { Portfolio } from './portfolio.ts';

/** The kinds of deposit, by the bank's own codes. */
export const DEPOSIT_NAMES = {
  FD_C: 'FD',
  FD_S: 'Senior Citizen FD',
  RD_C: 'RD',
  'Tax Saving_T': 'Tax FD',
} as const;

export type DepositCode = keyof typeof DEPOSIT_NAMES;

interface DepositTerms {
  code: DepositCode;
  /** In rupees. For a recurring deposit, the monthly amount. */
  amount: number;
  /** Per cent a year. */
  rate: number;
  startDate: string;
  maturityDate: string;
  /** "Reinvestment" adds the interest to the deposit. All other codes pay it out. */
  payout?: string;
}

export interface Deposit extends DepositTerms {
  id: number;
  /** 14 digits. */
  number: string;
  instruction?: string;
  nominee?: string;
  isJoint?: boolean;
  isLocked?: boolean;
  /** The special behaviour when it is broken, if any. */
  withdrawal?: 'by e-mail only' | 'no contact' | 'without a code' | 'refused' | 'too many codes';
}

const DATE = 'YYYY-MM-DD';

const isRecurring = ({ code }: DepositTerms) => code === 'RD_C';

/** The dates of all payments into a deposit until a day. */
function paymentsUntil(terms: DepositTerms, day: string): string[] {
  if (!isRecurring(terms)) return [terms.startDate];
  const last = dayjs(terms.maturityDate).subtract(1, 'month');
  const until = last.isBefore(day) ? last : dayjs(day);
  const months = until.diff(terms.startDate, 'month');
  return Array.from({ length: months + 1 }, (_, month) =>
    dayjs(terms.startDate).add(month, 'month').format(DATE),
  );
}

/** The value of a deposit on a day, with compound interest every quarter. */
const worthOn = (terms: DepositTerms, day: string, rate = terms.rate) =>
  sum(
    paymentsUntil(terms, day).map(
      date => terms.amount * (1 + rate / 400) ** (dayjs(day).diff(date, 'year', true) * 4),
    ),
  );

const today = () => dayjs().format(DATE);

export const investedIn = (deposit: Deposit) => deposit.amount * paymentsUntil(deposit, today()).length;

const isPaidOut = ({ payout = 'Reinvestment' }: DepositTerms) => payout !== 'Reinvestment';

export const maturityAmountOf = (terms: DepositTerms) =>
  isPaidOut(terms) ? terms.amount : worthOn(terms, terms.maturityDate);

/** The day of a recurring deposit's next payment, if there is one. */
export function nextPaymentOf(deposit: Deposit): string | undefined {
  if (!isRecurring(deposit)) return undefined;
  const next = dayjs(deposit.startDate).add(paymentsUntil(deposit, today()).length, 'month');
  return next.isBefore(deposit.maturityDate) ? next.format(DATE) : undefined;
}

/** The payout of a deposit that is broken today. The interest is then one per cent lower for the whole term. */
export function withdrawalOf(deposit: Deposit) {
  const invested = investedIn(deposit);
  const earned = worthOn(deposit, today()) - invested;
  const rate = Math.max(deposit.rate - 1, 0);
  const interest = twoDecimals(worthOn(deposit, today(), rate) - invested);
  return {
    rate: twoDecimals(rate),
    interest,
    penalty: twoDecimals(earned - interest),
    amount: twoDecimals(invested + interest - (isPaidOut(deposit) ? earned : 0)),
  };
}

/** Credits an amount to the bank account, or takes a negative one from it. */
export function moveMoney({ account }: Portfolio, amount: number) {
  account.bankBalance = twoDecimals((account.bankBalance ?? 0) + amount);
}

/** Books a deposit that starts today. Its first payment is taken from the customer's bank account. */
export function openDeposit(
  portfolio: Portfolio,
  deposit: Omit<Deposit, 'id' | 'number' | 'startDate' | 'maturityDate'>,
  tenure: { year?: number; month?: number; day?: number },
): Deposit {
  const id = nextId();
  const { year = 0, month = 0, day = 0 } = tenure;
  const opened: Deposit = {
    ...deposit,
    id,
    number: depositNumber(id),
    startDate: today(),
    maturityDate: dayjs()
      .add(year * 12 + month, 'month')
      .add(day, 'day')
      .format(DATE),
  };
  portfolio.deposits.push(opened);
  moveMoney(portfolio, -deposit.amount);
  return opened;
}

/** Breaks a deposit, and credits its value. */
export function closeDeposit(portfolio: Portfolio, deposit: Deposit) {
  const index = portfolio.deposits.indexOf(deposit);
  if (index < 0) return;
  portfolio.deposits.splice(index, 1);
  moveMoney(portfolio, withdrawalOf(deposit).amount);
}

export const depositNumber = (id: number) => `50300${String(id * 7).padStart(9, '0')}`;
