import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { number, object, required } from '#/core/schema';

/** The amounts that would reach a goal, and the value of sample investments at its end. */
const Recommendation = object({
  result: required(
    object({ monthlySIPNeeded: number, lumpsumNeeded: number, fvSIP1k: number, fvLumpsum10k: number }),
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
