import type { Destination } from '#/core/navigation/routes';
import { useStore } from '#/core/store';
import type { InsuranceDetailsParams, ProductChoice } from './types';

/** Remembers what a guest wants to buy until they have signed up. */
export const savePendingPurchase = (params: InsuranceDetailsParams, chosen: ProductChoice) =>
  useStore.setState({
    // A deposit that they have chosen before would come first.
    preLoginFd: false,
    preLoginInsurance: true,
    preLoginInsuranceRouteObject: { ...params, chosen },
  });

/** Returns the screen on which the customer continues the purchase. It is only returned once. */
export function consumePendingPurchase(): Destination {
  const params = (useStore.getState().preLoginInsuranceRouteObject ?? {}) as InsuranceDetailsParams;
  useStore.setState({ preLoginInsurance: false, preLoginInsuranceRouteObject: null });
  return ['insurance_details', { params }];
}
