import type { Stop } from '#/core/routes';
import { useStore } from '#/core/store';
import type { InsuranceDetailsParams, ProductChoice } from './types';

/** Keeps what a guest wants to buy, and where they found it, until they have signed up. */
export const keepPurchase = (params: InsuranceDetailsParams, chosen: ProductChoice) =>
  useStore.setState({
    preLoginInsurance: true,
    preLoginInsuranceRouteObject: { ...params, chosen },
  });

/** Where the customer goes on with it. Taken out here: nobody finds it a second time. */
export function takePurchase(): Stop {
  const params = (useStore.getState().preLoginInsuranceRouteObject ?? {}) as InsuranceDetailsParams;
  useStore.setState({ preLoginInsurance: false, preLoginInsuranceRouteObject: null });
  return ['insurance_details', { params }];
}
