import type { FundDetailData } from '#/bank/funds/fundRecord';
import type { FolioHolding } from '#/bank/portfolio/types';
import { TAX_SAVER_CATEGORY } from '#/core/constants';
import { unitsProblem } from '../../units';
import { AMOUNT_RULES, amountProblem, fullAmountOf } from '../amountRules';
import type { Entry } from '../entry';

/** For schemes without a minimum. */
const MIN_AMOUNT = 5000;
const MAX_AMOUNT = 10_000_000_000;

export const isLockedIn = (fund: FundDetailData | undefined, { sellableQuantity }: FolioHolding) =>
  fund?.instrumentCategoryId === TAX_SAVER_CATEGORY && sellableQuantity === 0;

/** The error of a sale, if any. A sale of everything may be below the scheme's limits. */
export function saleProblem(entry: Entry, fund: FundDetailData | undefined, holding: FolioHolding) {
  if (entry.isAll || !entry.isTyped) return undefined;
  if (entry.mode) return entry.unit ? unitsProblem(entry.unit, fund, holding) : undefined;
  const limits = {
    min: fund?.mutualFundsMinRedemptionAmount || MIN_AMOUNT,
    max: fund?.mutualFundsMaxRedemptionAmount || MAX_AMOUNT,
    step: fund?.mutualFundsRedemptionAmountMultiplier || 1,
  };
  return amountProblem(entry.amount, limits, holding, AMOUNT_RULES.once);
}

export const withAllUnits = (holding: FolioHolding): Entry => ({
  mode: 1,
  isAll: true,
  isTyped: true,
  ...fullAmountOf(holding),
});

/** Whether anything has been entered that can be sold. */
export const canSell = ({ isAll, amount, unit }: Entry) =>
  isAll ? Number(amount) > 0 && Number(unit) > 0 : amount !== '' || unit !== '';
