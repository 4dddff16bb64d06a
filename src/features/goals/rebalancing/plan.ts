import { cartItemFields } from '#/bank/cart/types';
import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Refusal } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import {
  absentAs,
  flag,
  list,
  needed,
  number,
  type Read,
  type Reader,
  record,
  table,
  text,
  wholeList,
} from '#/core/records';

export interface GoalRebalancingRequest {
  goalId: number;
  fullRebalance: true;
  /** New money, in rupees: at once, and each month. */
  additionalLumpsumBuy: number;
  additionalSIPBuy: number;
}

/** An order that the bank proposes. */
export const ProposedOrder = record({
  id: number,
  ...cartItemFields,
  /** "SIP" or "Lumpsum". */
  sipLumpsum: text,
  /** "Start SIP", "Stop SIP", "Buy" or "Sell". */
  buySell: text,
});

export type ProposedOrder = Read<typeof ProposedOrder>;

export interface RebalancingTransaction extends ProposedOrder {
  /** The whole order as the bank sent it. This is what the cart takes. */
  original: object;
}

const RebalancingTransaction: Reader<RebalancingTransaction> = (value, missing) => {
  const order = ProposedOrder(value, missing);
  return order && { ...order, original: value as object };
};

/** The actual split of a goal's money, and the one in its model. Shares are from 0 to 1, by the key of each asset class. */
export const RebalancingAssetInfo = record({
  assetClasses: needed(wholeList(text)),
  /** In the same order. */
  assetClassNames: needed(wholeList(text)),
  portfolioAssetDistribution: table(number),
  modelAssetDistribution: table(number),
});
export type RebalancingAssetInfo = Read<typeof RebalancingAssetInfo>;

export const GoalRebalancingResult = record({
  rebalancingProcessSuccess: needed(flag),
  rebalancingTransactions: needed(absentAs([], list(RebalancingTransaction))),
  lumpsumRebalancingInfo: RebalancingAssetInfo,
  sipRebalancingInfo: RebalancingAssetInfo,
});
export type GoalRebalancingResult = Read<typeof GoalRebalancingResult>;

/** The orders that bring a goal back to its model. An empty plan counts as missing. */
export async function fetchRebalancingPlan(accountId: AccountId, request: GoalRebalancingRequest) {
  const path = `Transaction/rebalancing/${accountId}/${API_ENDPOINTS.getGoalRebalancingTransactions}`;
  const plan = await onceRenewed(async () => bodyOf(await Api.post(path, request), GoalRebalancingResult));
  if (plan.rebalancingProcessSuccess && plan.rebalancingTransactions.length) return plan;
  throw new Refusal('goal.rebalancing_error');
}
