import type { FundDetailData } from '#/bank/funds/fundRecord';
import type { FolioHolding } from '#/bank/portfolio/types';
import { DEFAULT_AMOUNT_MULTIPLIER, DEFAULT_MAX_AMOUNT, DEFAULT_MIN_AMOUNT } from '#/core/constants';
import type { OrderMessage } from '../../purchase';
import { unitsProblem } from '../../units';
import { AMOUNT_RULES, amountProblem, fullAmountOf, marketValueOf } from '../amountRules';
import { type Entry, emptyEntry } from '../entry';

/** The minimum is lower if the customer already holds the target. */
const minSwitchAmount = (target?: FundDetailData) =>
  target?.accountHasHoldingsForScheme
    ? target.mutualFundsMinAdditionalInvestmentAmount
    : target?.mutualFundsMinInvestmentAmount;

/** The error of a switch, if any. The target scheme sets the limits. */
export function switchProblem(
  { mode, isAll, isTyped, amount, unit }: Entry,
  target: FundDetailData | undefined,
  holding: FolioHolding,
): OrderMessage | undefined {
  if (!isAll && !isTyped) return undefined;
  if (mode === 0) {
    const limits = {
      min: minSwitchAmount(target) || DEFAULT_MIN_AMOUNT,
      max: target?.mutualFundsMaxInvestmentAmount || DEFAULT_MAX_AMOUNT,
      step: target?.mutualFundsPurchaseAmountMultiplier || DEFAULT_AMOUNT_MULTIPLIER,
    };
    return amountProblem(amount, limits, holding, isAll ? AMOUNT_RULES.all : AMOUNT_RULES.once);
  }
  if (isAll) {
    // A switch of everything needn't be a multiple.
    return unitsProblem(unit, target && { ...target, mutualFundsRedemptionQuantityMultiplier: 0 }, holding);
  }
  const problem = unitsProblem(unit, target, holding);
  if (problem) return problem;
  const worth = marketValueOf({ ...holding, sellableQuantity: Number(unit) });
  const isEnough = worth >= (minSwitchAmount(target) ?? Number.POSITIVE_INFINITY);
  return isEnough ? undefined : { key: 'common.minimum_initial_or_additional_amount' };
}

/** Fills in everything, as an amount or in units. If both have been filled in, both are updated. */
export const fillAll = (entry: Entry, holding: FolioHolding): Entry => {
  const all = fullAmountOf(holding);
  return {
    ...entry,
    isAll: true,
    amount: entry.mode === 0 || entry.amount ? all.amount : '',
    unit: entry.mode === 1 || entry.unit ? all.unit : '',
  };
};

export const toggleAll = (entry: Entry, holding: FolioHolding): Entry =>
  entry.isAll ? emptyEntry(entry.mode) : fillAll(emptyEntry(entry.mode), holding);

/** Changes between amount and units. A switch of everything stays one. */
export function changeMode(entry: Entry, mode: Entry['mode'], holding: FolioHolding): Entry {
  if (mode === entry.mode) return entry;
  return entry.isAll ? fillAll({ ...entry, mode }, holding) : emptyEntry(mode);
}
