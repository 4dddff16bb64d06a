import dayjs from 'dayjs';
import type { NewCartItem } from '#/bank/cart/types';
import { ORDER_CODES, SELL_ALL, SELL_PART, SWITCH } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { isWithin } from './figures.ts';
import { PLAN_TYPE } from './plans.ts';
import { portfolioOf } from './portfolio.ts';
import { PURCHASE_LIMITS, planTerms, schemeById } from './schemes.ts';

const { buy, sell, switch: move } = ORDER_CODES.MODEOFTRANSACTION;
const { fresh, additional } = ORDER_CODES.BSEPURCHASETYPE;

/** By `transactionTypeId`: the mode of an order, and the type of its monthly plans. */
const KINDS: Record<number, [mode: number, planType: number]> = {
  [fresh]: [buy, PLAN_TYPE.sip],
  [additional]: [buy, PLAN_TYPE.sip],
  [SELL_PART]: [sell, PLAN_TYPE.swp],
  [SELL_ALL]: [sell, PLAN_TYPE.swp],
  [SWITCH]: [move, PLAN_TYPE.stp],
};

/** Whether a plan fits the terms of its scheme. For a transfer, the second scheme may set them. */
function isPlanOffered(item: NewCartItem, planType: number) {
  const { totalAmount = 0, frequency, frequencyDay, transactionCount: count } = item;
  const schemes = [item.instrumentId, item.secondaryInstrumentId].flatMap(id => schemeById(id ?? 0) ?? []);
  const isOffered = schemes.flatMap(planTerms).some(
    terms =>
      terms.systematicMethodType === planType &&
      terms.frequency === frequency &&
      terms.dates.split(',').includes(String(frequencyDay)) &&
      isWithin(totalAmount, terms.minInstallmentAmount, terms.maxInstallmentAmount) &&
      totalAmount % terms.multiplier === 0 &&
      // A plan for a goal has an end date instead.
      (!count || isWithin(count, terms.minInstallmentNumber, terms.maxInstallmentNumber)),
  );
  return isOffered && dayjs(item.startDateForSip).date() === frequencyDay;
}

function isPurchaseOffered({ transactionTypeId, totalAmount = 0 }: NewCartItem) {
  const [min, max] = PURCHASE_LIMITS[transactionTypeId === additional ? 'additional' : 'first'];
  return isWithin(totalAmount, min, max) && totalAmount % PURCHASE_LIMITS.step === 0;
}

/** The reason to refuse an order for a fund, if its ids, codes, amounts or dates aren't possible. */
export function objectionTo({ id }: Customer, item: NewCartItem & { isStopSip?: boolean }) {
  const { goals, orders } = portfolioOf(id);
  const { goalId, serviceProviderAccountId: folioId } = item;
  const [mode, planType] = KINDS[item.transactionTypeId ?? 0] ?? [];
  const scheme = schemeById(item.instrumentId);
  const target = schemeById(item.secondaryInstrumentId ?? 0);
  if (goalId && !goals.some(goal => goal.id === goalId)) return 'You don’t have this Nestora.';
  if (folioId && !orders.some(({ folio }) => folio?.id === folioId)) return 'You don’t have this folio.';
  if (!scheme) return 'We don’t know this scheme.';
  if (!mode || item.modeOfTransaction !== mode) return 'We don’t know this kind of order.';
  if (mode === move && target?.house.id !== scheme.house.id)
    return 'Please choose a scheme of the same house.';
  if (Boolean(item.quantity) === Boolean(item.totalAmount)) return 'Please choose either an amount or units.';
  if (item.isStopSip) return undefined;
  const isPlan = item.transactionSubType === ORDER_CODES.TRANSACTIONSUBTYPE.systematic;
  if (isPlan && !isPlanOffered(item, planType)) return 'This scheme has no such plans.';
  if (!isPlan && mode === buy && !isPurchaseOffered(item)) return 'This amount isn’t possible.';
  return undefined;
}
