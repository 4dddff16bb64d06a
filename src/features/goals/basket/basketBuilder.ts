import type { CartItem, NewCartItem } from '#/bank/cart/types';
import {
  allowedDays,
  checkIfSameDaySip,
  nextAvailableDate,
  sameDaySipPossibleCalculation,
  sipCalculateNextDateForBucket,
} from '#/bank/plans/planDates';
import type { Folio } from '#/bank/portfolio/folios';
import { MODEL_INSTALMENT_COUNT, SIPTransactionSubType } from '#/core/constants';
import { changeExistingDate, type DateValue, formatDateWithCustomFormat, isoStringOf } from '#/core/dates';
import type { GlobalOptions } from '#/core/types';
import { codeOf } from '#/features/orders/purchaseItem';
import type { Amounts } from '../goalMath';
import type { BasketInstrument, ModelPortfolioBasket } from './proposal';

export type BasketNumber = 1 | 2 | 3;

/** An order of a basket. It is described as one of the cart, in which it comes only when it is placed. */
export interface BasketLine extends CartItem {
  basketId: number;
  isSelected: boolean;
  /** Tells the payment which orders open a new folio. */
  serviceProviderNumber: string;
  /** The order's id in the cart, once it was put there. */
  cartItemId?: number;
}

interface BasketPlan {
  amounts: Amounts;
  /** Whom the orders are for: a goal with its end, or nobody in particular. */
  goal?: { id?: number; endDate?: DateValue };
  fromModel: boolean;
  options: GlobalOptions | null;
  /** Fund houses take orders today. */
  isBusinessDay: boolean;
}

/** The limits of a scheme that sets none itself. */
const NO_LIMITS = { min: 5000, max: 10_000_000_000, step: 1 };
const LUMP_SUM = 2;
const MONTHLY_SIP = { systematicMethodType: 1, frequency: 4 };

/** A scheme's share of an amount, in the steps that it takes. What is out of its limits becomes the least. */
export function amountFor(total: number, weight: number, { min, max, step } = NO_LIMITS) {
  const share = Math.round(total * weight);
  if (share < min || share > max) return min;
  return Math.ceil(share / step) * step;
}

const monthlySetting = ({ systematicMethodSettings = [] }: BasketInstrument) =>
  systematicMethodSettings.findLast(
    ({ systematicMethodType, frequency }) =>
      systematicMethodType === MONTHLY_SIP.systematicMethodType && frequency === MONTHLY_SIP.frequency,
  );

function limitsOf(instrument: BasketInstrument, isSip: boolean) {
  const setting = monthlySetting(instrument);
  const [min, max, step] = isSip
    ? [setting?.minInstallmentAmount, setting?.maxInstallmentAmount, setting?.multiplier]
    : [instrument.minInvestmentAmount, instrument.maxInvestmentAmount, instrument.purchaseAmountMultiplier];
  return { min: min || NO_LIMITS.min, max: max || NO_LIMITS.max, step: step || NO_LIMITS.step };
}

/** The last folio that the bank names. A scheme that the customer has in any of them is bought once more. */
function folioOf({ serviceProviderList = [] }: BasketInstrument) {
  const folios = serviceProviderList.filter(({ existingInvestment = -1 }) =>
    [0, 1].includes(existingInvestment),
  );
  return {
    folio: folios.at(-1),
    isAdditional: folios.some(({ existingInvestment }) => existingInvestment === 1),
  };
}

/** What a line says of the folio that it goes into. Without one it opens a new one. */
const folioFields = (id?: number, accountNumber?: string) => ({
  serviceProviderAccountId: id || undefined,
  serviceProviderAccount: id && accountNumber ? { accountNumber } : undefined,
  serviceProviderNumber: (id && accountNumber) || '',
});

/** The orders of all baskets, as they are proposed. */
export function buildBaskets(proposal: ModelPortfolioBasket[], plan: BasketPlan): BasketLine[] {
  const { amounts, goal, fromModel, options, isBusinessDay } = plan;
  const code = (table: string, name: string) => codeOf(options, table, name);
  const instruments = proposal.flatMap(({ model }) => [
    ...(model.sip?.instruments ?? []),
    ...(model.lumpsum?.instruments ?? []),
  ]);
  const isSipRow = ({ investmentTypeId }: BasketInstrument) => investmentTypeId !== LUMP_SUM;
  // All SIPs begin together: one that comes too late today holds back the others.
  const mayStartToday =
    isBusinessDay &&
    instruments
      .filter(isSipRow)
      .every(({ purchaseCutoffTime }) => sameDaySipPossibleCalculation(purchaseCutoffTime));

  const dates = (instrument: BasketInstrument) => {
    const days = allowedDays(monthlySetting(instrument)?.dates);
    const cutOff = mayStartToday ? instrument.purchaseCutoffTime : undefined;
    const day = nextAvailableDate(days, undefined, cutOff, mayStartToday) ?? days[0];
    const first = sipCalculateNextDateForBucket(day, !mayStartToday);
    return {
      frequency: code('SYSTEMATICMETHODFREQUENCY', 'monthly'),
      frequencyDay: first.date(),
      startDateForSip: formatDateWithCustomFormat(first),
      ...(fromModel
        ? { transactionCount: MODEL_INSTALMENT_COUNT }
        : { endDateForSip: goal?.endDate ? isoStringOf(goal.endDate) : undefined }),
    };
  };

  return instruments.map((instrument, index): BasketLine => {
    const isSip = isSipRow(instrument);
    const { folio, isAdditional } = folioOf(instrument);
    const { name, fullName = name, instrumentRecommendationType: recommendationType } = instrument;
    return {
      id: index + 1,
      lineNumber: 0,
      isAllUnits: false,
      basketId: instrument.basketId,
      instrumentId: instrument.instrumentId,
      instrument: {
        fullName,
        serviceProviderId: instrument.amcId,
        recommendationType,
        isRecommended: true,
      },
      goalId: goal?.id,
      modeOfTransaction: code('MODEOFTRANSACTION', 'buy'),
      transactionSubType: code('TRANSACTIONSUBTYPE', isSip ? 'systematic' : 'normal'),
      transactionTypeId: code('BSEPURCHASETYPE', isAdditional ? 'additional' : 'fresh'),
      totalAmount: amountFor(
        isSip ? amounts.sip : amounts.lumpsum,
        instrument.weight,
        limitsOf(instrument, isSip),
      ),
      isSelected: true,
      ...(isSip ? dates(instrument) : { frequency: 0 }),
      ...folioFields(folio?.serviceProviderAccountId, folio?.folioNumber),
    };
  });
}

/** A line with what the customer has changed in its form. */
export function editedLine(
  line: BasketLine,
  change: NewCartItem,
  folio: Folio | undefined,
  options: GlobalOptions | null,
): BasketLine {
  const { totalAmount, frequencyDay, startDateForSip, endDateForSip, transactionCount } = change;
  const isSip = line.transactionSubType === SIPTransactionSubType;
  return {
    ...line,
    totalAmount,
    validationMessage: undefined,
    transactionTypeId: codeOf(
      options,
      'BSEPURCHASETYPE',
      folio?.existingInvestment === 1 ? 'additional' : 'fresh',
    ),
    ...(isSip && { frequencyDay, startDateForSip }),
    ...(isSip && (line.transactionCount ? { transactionCount } : { endDateForSip })),
    ...folioFields(folio?.serviceProviderAccountId, folio?.serviceProviderAccountNumber),
  };
}

/** The goal's plan ends with the goal: one that begins today has had its last instalment a month before. */
function endOf({ startDateForSip, endDateForSip }: BasketLine) {
  if (!endDateForSip || !checkIfSameDaySip(startDateForSip)) return endDateForSip;
  return isoStringOf(changeExistingDate(endDateForSip, -1, 'month'));
}

/** A line as the cart takes it. */
export const toCartItem = (line: BasketLine, fromModel: boolean): NewCartItem => ({
  lineNumber: 0,
  isAllUnits: false,
  frequency: line.frequency,
  frequencyDay: line.frequencyDay,
  goalId: line.goalId,
  instrumentId: line.instrumentId,
  modeOfTransaction: line.modeOfTransaction,
  startDateForSip: line.startDateForSip,
  totalAmount: line.totalAmount,
  transactionSubType: line.transactionSubType,
  transactionTypeId: line.transactionTypeId,
  serviceProviderAccountId: line.serviceProviderAccountId || undefined,
  ...(fromModel
    ? { transactionCount: line.transactionCount || MODEL_INSTALMENT_COUNT }
    : { endDateForSip: endOf(line) }),
});
