import type { NewCartItem } from '#/bank/cart/types';
import type { NewGoal } from '#/bank/funds/types';
import type { Folio } from '#/bank/portfolio/folios';
import { type DateValue, formatDateWithCustomFormat, momentDate } from '#/core/dates/dates';
import { errors } from '#/core/errors';
import type { GlobalOptions } from '#/core/types';
import type { checkPurchase } from './purchase';

interface PurchaseDetails {
  /** The values that `checkPurchase` has checked. */
  values: ReturnType<typeof checkPurchase>['values'];
  instrumentId: number;
  goalId?: number;
  folio?: Folio;
  /** Only for a SIP. */
  firstInstalment?: DateValue;
  /** The fund's basket, in a model portfolio or a new goal. */
  basket?: { id: number; goal?: NewGoal };
}

/** A code from the bank's tables. It is required: without it, the order would be a different one. */
export function codeOf(options: GlobalOptions | null, table: string, name: string): number {
  const code = options?.[table]?.[name]?.value;
  if (code === undefined) throw new Error(errors.SomethingWentWrong);
  return code;
}

/** A purchase in the form that the cart takes. */
export function purchaseItem(
  { values, instrumentId, goalId, folio, firstInstalment, basket }: PurchaseDetails,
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
    // The row for a new folio has the id 0.
    serviceProviderAccountId: folio?.serviceProviderAccountId || undefined,
    basketId: basket?.id,
    isModelPortfolio: basket && !goal ? true : undefined,
  };
}

/** A plan for a goal has an end date, one month after its last instalment. All others have a number of instalments. */
function datesOf(count = 0, firstInstalment?: DateValue, goal?: NewGoal) {
  const first = firstInstalment ? momentDate(firstInstalment) : momentDate();
  const start = { frequencyDay: first.date(), startDateForSip: formatDateWithCustomFormat(first) };
  if (!goal) return { ...start, transactionCount: count };
  return { ...start, endDateForSip: formatDateWithCustomFormat(first.add(count, 'month')) };
}
