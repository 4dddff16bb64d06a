import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { needed, number, record } from '#/core/records';

/** The amounts that would reach a goal, and the value of sample investments at its end. */
const Recommendation = record({
  result: needed(
    record({ monthlySIPNeeded: number, lumpsumNeeded: number, fvSIP1k: number, fvLumpsum10k: number }),
  ),
});

/** Waits until the risk profile is known. */
export function useSipLumpsum(riskProfileId = 0, tenureMonths = 0, goalTargetAmount = 0) {
  const { data, ...load } = useApiQuery(
    {
      path: `Transaction/rebalancing/${API_ENDPOINTS.doRebalancing}`,
      params: {
        riskProfileId,
        tenureMonths,
        goalTargetAmount,
        objective: 'goalInvestmentCalculationRiskProfile',
      },
      enabled: riskProfileId > 0,
    },
    Recommendation,
  );
  return { recommendation: data?.result, load };
}
