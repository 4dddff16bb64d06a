import type { NewCartItem } from '#/bank/cart/types';
import type { NewGoal } from '#/bank/funds/types';
import type { Folio } from '#/bank/portfolio/folios';
import { type DateValue, formatDateWithCustomFormat, momentDate } from '#/core/dates';
import { errors } from '#/core/errors';
import type { GlobalOptions } from '#/core/types';
import type { checkPurchase } from './purchase';

interface Purchase {
  /** As it was checked. */
  values: ReturnType<typeof checkPurchase>['values'];
  instrumentId: number;
  goalId?: number;
  folio?: Folio;
  /** Of a SIP. */
  firstInstalment?: DateValue;
  /** The basket that the fund belongs to: that of a model portfolio, or of a goal that is being planned. */
  basket?: { id: number; goal?: NewGoal };
}

/** A code of the bank; an order without one would be another order. */
export function codeOf(options: GlobalOptions | null, table: string, name: string): number {
  const code = options?.[table]?.[name]?.value;
  if (code === undefined) throw new Error(errors.SomethingWentWrong);
  return code;
}

/** A purchase as the cart takes it. */
export function purchaseItem(
  { values, instrumentId, goalId, folio, firstInstalment, basket }: Purchase,
  options: GlobalOptions | null,
): NewCartItem {
  const code = (table: string, name: string) => codeOf(options, table, name);
  const isSip = values.kind === 'sip';
  const goal = basket?.goal;
  return {
    lineNumber: 0,
    isAllUnits: false,
    instrumentId,
    goalId: goal?.id ?? goalId,
    totalAmount: values.amount,
    modeOfTransaction: code('MODEOFTRANSACTION', 'buy'),
    transactionSubType: code('TRANSACTIONSUBTYPE', isSip ? 'systematic' : 'normal'),
    transactionTypeId: code('BSEPURCHASETYPE', folio?.existingInvestment ? 'additional' : 'fresh'),
    ...(isSip
      ? {
          frequency: code('SYSTEMATICMETHODFREQUENCY', 'monthly'),
          ...datesOf(values.count, firstInstalment, goal),
        }
      : { frequency: 0 }),
    // The row that opens a new folio has the number 0.
    serviceProviderAccountId: folio?.serviceProviderAccountId || undefined,
    basketId: basket?.id,
    isModelPortfolio: basket && !goal ? true : undefined,
  };
}

/** A goal's plan ends on a date, every other one after so many instalments. */
function datesOf(count = 0, firstInstalment?: DateValue, goal?: NewGoal) {
  const first = firstInstalment ? momentDate(firstInstalment) : momentDate();
  const start = { frequencyDay: first.date(), startDateForSip: formatDateWithCustomFormat(first) };
  if (!goal) return { ...start, transactionCount: count };
  return { ...start, endDateForSip: formatDateWithCustomFormat(first.add(count, 'month')) };
}
