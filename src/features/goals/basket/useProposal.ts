import { useState } from 'react';
import { getAccountID, hasAccount } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { list } from '#/core/records';
import { useStore } from '#/core/store';
import type { Amounts } from '../goalMath';
import { ModelPortfolioBasket } from './proposal';

/** The baskets that the analysts propose. To a customer they come with the folios that they have. */
export function useProposal(riskProfileId: number, tenureBand: number, { sip, lumpsum }: Amounts) {
  const user = useStore(state => state.user);
  const [isCustomers] = useState(user !== null);
  const { data: proposal, ...load } = useApiQuery(
    {
      path: `Transaction/rebalancing/${API_ENDPOINTS.modelPortfolioFromRiskProfile}`,
      params: {
        accountId: hasAccount(user) ? getAccountID(user) : undefined,
        riskProfileId,
        tenureMonths: tenureBand,
        lumpsumAmount: lumpsum,
        sipAmount: sip,
      },
      // Guests may ask too, but a customer's plan that is left open by a logout isn't a guest's.
      enabled: user !== null || !isCustomers,
    },
    list(ModelPortfolioBasket),
  );
  return { proposal, load };
}
