import { cartItemFields } from '#/bank/cart/types';
import { RefusedError } from '#/core/errors';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import {
  array,
  boolean,
  dictionary,
  type Infer,
  number,
  object,
  type Parser,
  required,
  strictArray,
  string,
  withDefault,
} from '#/core/schema';
import type { AccountId } from '#/core/user/account';

export interface GoalRebalancingRequest {
  goalId: number;
  fullRebalance: true;
  /** New money, in rupees: at once, and each month. */
  additionalLumpsumBuy: number;
  additionalSIPBuy: number;
}

/** An order that the bank proposes. */
export const ProposedOrder = object({
  id: number,
  ...cartItemFields,
  /** "SIP" or "Lumpsum". */
  sipLumpsum: string,
  /** "Start SIP", "Stop SIP", "Buy" or "Sell". */
  buySell: string,
});

export type ProposedOrder = Infer<typeof ProposedOrder>;

export interface RebalancingTransaction extends ProposedOrder {
  /** The whole order as the bank sent it. This is what the cart takes. */
  original: object;
}

const RebalancingTransaction: Parser<RebalancingTransaction> = (value, missing) => {
  const order = ProposedOrder(value, missing);
  return order && { ...order, original: value as object };
};

/**
 * The actual split of a goal's money, and the one in its model. Shares are from 0 to 1, by the key of each asset class.
 */
export const RebalancingAssetInfo = object({
  assetClasses: required(strictArray(string)),
  /** In the same order. */
  assetClassNames: required(strictArray(string)),
  portfolioAssetDistribution: dictionary(number),
  modelAssetDistribution: dictionary(number),
});
export type RebalancingAssetInfo = Infer<typeof RebalancingAssetInfo>;

export const GoalRebalancingResult = object({
  rebalancingProcessSuccess: required(boolean),
  rebalancingTransactions: required(withDefault([], array(RebalancingTransaction))),
  lumpsumRebalancingInfo: RebalancingAssetInfo,
  sipRebalancingInfo: RebalancingAssetInfo,
});
export type GoalRebalancingResult = Infer<typeof GoalRebalancingResult>;

/** The orders that bring a goal back to its model. An empty plan counts as missing. */
export async function fetchRebalancingPlan(accountId: AccountId, request: GoalRebalancingRequest) {
  const path = `Transaction/rebalancing/${accountId}/${API_ENDPOINTS.getGoalRebalancingTransactions}`;
  const plan = parseResponse(await customerApi.post(path, request), GoalRebalancingResult);
  if (plan.rebalancingProcessSuccess && plan.rebalancingTransactions.length) return plan;
  throw new RefusedError('goal.rebalancing_error');
}
