import { useState } from 'react';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { array } from '#/core/schema';
import { useStore } from '#/core/store';
import { getAccountID, hasAccount } from '#/core/user/account';
import type { Amounts } from '../goalMath';
import { ModelPortfolioBasket } from './proposal';

/** The baskets that the bank's analysts propose. For customers they include their folios. */
export function useProposal(riskProfileId: number, tenureId: number, { sip, lumpsum }: Amounts) {
  const user = useStore(state => state.user);
  const [isForCustomer] = useState(user !== null);
  const { data: proposal, ...load } = useApiQuery(
    {
      path: `Transaction/rebalancing/${API_ENDPOINTS.modelPortfolioFromRiskProfile}`,
      params: {
        accountId: hasAccount(user) ? getAccountID(user) : undefined,
        riskProfileId,
        tenureMonths: tenureId,
        lumpsumAmount: lumpsum,
        sipAmount: sip,
      },
      // Guests get a proposal too. But if a customer logs out while this is open, it must not be requested again for a
      // guest.
      enabled: user !== null || !isForCustomer,
    },
    array(ModelPortfolioBasket),
  );
  return { proposal, load };
}
