import { roundOffDecimalNumber } from '#/core/money/money';
import type { Allocation } from '#/features/funds/slices';
import type { GoalRebalancingResult, RebalancingAssetInfo } from './plan';

const allocation = (
  { assetClasses, assetClassNames }: RebalancingAssetInfo,
  shares: Record<string, number> = {},
): Allocation[] =>
  assetClassNames.map((name, index) => ({ name, percentage: (shares[assetClasses[index]] ?? 0) * 100 }));

/** Rounded as in the charts. Otherwise the page would call equal shares different. */
const equityIn = (allocations: Allocation[]) =>
  roundOffDecimalNumber(allocations.find(({ name }) => name === 'Equity')?.percentage ?? 0, 2);

/** The asset allocation of a goal and of its model. `equity` says whether the goal has more equity than the model. */
export function assetSharesOf({ lumpsumRebalancingInfo, sipRebalancingInfo }: GoalRebalancingResult) {
  const info = lumpsumRebalancingInfo ?? sipRebalancingInfo;
  if (!info?.assetClassNames.length) return { current: [], recommended: [], equity: 'lower' as const };
  const current = allocation(info, info.portfolioAssetDistribution);
  const recommended = allocation(info, info.modelAssetDistribution);
  const excess = equityIn(current) - equityIn(recommended);
  const equity: 'more' | 'equal' | 'lower' = excess > 0 ? 'more' : excess < 0 ? 'lower' : 'equal';
  return { current, recommended, equity };
}
