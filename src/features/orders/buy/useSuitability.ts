import type { FundDetailData } from '#/bank/funds/fundRecord';
import { RECOMMENDATIONTYPE } from '#/core/constants';
import { useStore } from '#/core/store';
import { riskProfileIdOf } from '#/core/user/userData';

/**
 * Whether the bank recommends a fund, and whether it suits the customer's risk profile. An unknown suitability counts
 * as no.
 */
export function useSuitability(fund?: FundDetailData) {
  const riskProfileId = useStore(riskProfileIdOf);
  const suited = fund?.instrumentCategorySuitability?.riskProfileIds ?? [];
  return {
    isRecommended: fund?.instrumentRecommendationType === RECOMMENDATIONTYPE.buy.value,
    isSuitable: Boolean(riskProfileId && suited.includes(riskProfileId)),
  };
}
