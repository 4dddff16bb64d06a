import type { CartItem, NewCartItem } from '#/bank/cart/types';
import type { DepositNominee } from '#/bank/nominees/types';
import { dayInIndia, formatToday } from '#/core/dates/dates';
import { type Infer, looseObject, number, object, type Parser, required, string } from '#/core/schema';
import { PRODUCT } from '#/core/user/account';
import { frequencyOptions } from '../summary';
import {
  amountAtMaturity,
  type DepositForm,
  emptyForm,
  instructionsFor,
  ON_MATURITY,
  payoutCode,
} from './form';
import { DEPOSIT_KINDS, type DepositKind } from './kinds';
import { type DepositOptions, MaturityInstruction } from './options';
import { DepositSimulationResult, rateOf } from './quote';

export const DEPOSIT_BOOKING = 73;

/** The quote, the customer's choices, and their answer about a nominee. */
const DepositConfig = looseObject({
  simulation: required(object({ finalInterest: required(DepositSimulationResult) })),
  user: required(
    looseObject({
      tenure: required(object({ year: required(number), month: required(number), day: required(number) })),
      maturityInstruction: MaturityInstruction,
      interestPayment: string,
      nominee: looseObject({ name: string }) as Parser<DepositNominee>,
    }),
  ),
  consentForDepositWithNominee: object({ label: string, value: string, timeStamp: string }),
});
type DepositConfig = Infer<typeof DepositConfig>;

/** A deposit in the cart, before it is booked. */
export interface DepositInCart {
  id: number;
  goalId?: number;
  /** In rupees. For a recurring deposit, per month. */
  amount: number;
  config: DepositConfig;
}

type Item = Pick<CartItem, 'id' | 'goalId' | 'totalAmount' | 'config'>;

export function depositIn({ id, goalId, totalAmount, config }: Item): DepositInCart | undefined {
  const parsedConfig = DepositConfig(config);
  return parsedConfig && totalAmount ? { id, goalId, amount: totalAmount, config: parsedConfig } : undefined;
}

/** The terms that the customer agrees to. */
export function termsOf({ amount, config }: Pick<DepositInCart, 'amount' | 'config'>) {
  const { finalInterest: quote } = config.simulation;
  const { tenure, maturityInstruction, interestPayment } = config.user;
  return {
    amount,
    rate: rateOf(quote),
    maturityAmount: amountAtMaturity({ amount, payout: interestPayment }, quote),
    maturityDate: quote.maturityDate,
    tenure,
    payout: interestPayment,
    instruction: maturityInstruction?.label,
  };
}

/** Whether two cart items are the same deposit to the customer. */
export function isSameDeposit(one: Item, other: Item) {
  const [terms, otherTerms] = [one, other].map(item => {
    const deposit = depositIn(item);
    return deposit && JSON.stringify(termsOf(deposit));
  });
  return terms !== undefined && terms === otherTerms;
}

export const itemOf = (
  { amount, goalId, config }: Omit<DepositInCart, 'id'>,
  options: DepositOptions,
): NewCartItem => ({
  lineNumber: 1,
  totalAmount: amount,
  isAllUnits: true,
  transactionTypeId: DEPOSIT_BOOKING,
  instrumentId: config.simulation.finalInterest.instrumentId,
  productId: PRODUCT.deposits,
  goalId,
  transactionSubType: options.TRANSACTIONSUBTYPE.systematic.value,
  modeOfTransaction: options.MODEOFTRANSACTION.buy.value,
  config,
});

/**
 * `replaced` is the same kind of deposit in the cart, which the customer may be changing. So its nominee stays, together
 * with the answer that they gave today. An older answer may have been about another deposit.
 */
export function configOf(
  form: DepositForm,
  quote: DepositSimulationResult,
  options: DepositOptions,
  replaced?: DepositConfig,
): DepositConfig {
  const { kind, amount, tenure, instruction } = form;
  const { FDTYPES } = options.DEPOSITINSTRUMENT;
  const nominee = replaced?.user.nominee;
  const answer = replaced?.consentForDepositWithNominee;
  const isOfToday = dayInIndia(answer?.timeStamp ?? '') === formatToday('YYYY-MM-DD');
  return {
    simulation: { finalInterest: quote },
    user: {
      tenure,
      maturityInstruction: instruction && options.DEPOSITDETAILSACTIONONMATURITY[instruction],
      maturityAmount: quote.maturityAmount,
      interestRate: quote.depositInterestRate,
      ...(kind === 'FD' ? { amount, nominee: nominee ?? {} } : { nominee }),
      ...(kind !== 'RD' && { interestPayment: payoutCode(form, options) }),
    },
    ...(kind !== 'RD' && { FDTYPES: FDTYPES[kind === 'TD' ? 'TS' : 'FD'].value }),
    ...(isOfToday && { consentForDepositWithNominee: answer }),
  };
}

/** The initial form for a deposit that is in the cart, as far as its values are still allowed. */
export function initialForm(
  kind: DepositKind,
  options: DepositOptions,
  deposit?: DepositInCart,
): DepositForm {
  const empty = emptyForm(kind);
  if (!deposit) return empty;
  const { amount, config } = deposit;
  const { tenure, interestPayment = '', maturityInstruction } = config.user;
  if (kind === 'RD') {
    const instruction = instructionsFor(empty).find(
      name => options.DEPOSITDETAILSACTIONONMATURITY[name].value === maturityInstruction?.value,
    );
    return { ...empty, amount, tenure, instruction };
  }
  const isOffered = frequencyOptions.some(({ value }) => value === interestPayment);
  if (kind === 'TD') return { ...empty, amount, payout: isOffered ? interestPayment : ON_MATURITY };
  const isAllowed = isOffered && amount >= DEPOSIT_KINDS.FD.limits.min;
  return isAllowed ? { ...empty, amount, tenure, payout: interestPayment } : empty;
}

/**
 * Whether the deposit has a nominee. Undefined until the bank has stored the answer, and after a "Yes" the nominee as
 * well.
 */
export function nomineeAnswer({ config }: DepositInCart): 'Yes' | 'No' | undefined {
  const { value } = config.consentForDepositWithNominee ?? {};
  const hasNominee = Boolean(config.user.nominee?.name);
  if (value === 'Yes' && hasNominee) return 'Yes';
  return value === 'No' && !hasNominee ? 'No' : undefined;
}
