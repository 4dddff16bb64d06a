import type { Destination } from '#/core/navigation/routes';
import { useStore } from '#/core/store';
import type { InsuranceDetailsParams, ProductChoice } from './types';

/** Remembers what a guest wants to buy until they have signed up. */
export const savePurchase = (params: InsuranceDetailsParams, chosen: ProductChoice) =>
  useStore.setState({
    preLoginInsurance: true,
    preLoginInsuranceRouteObject: { ...params, chosen },
  });

/** The screen on which the customer continues the purchase. It is forgotten here, so that it opens only once. */
export function takePurchase(): Destination {
  const params = (useStore.getState().preLoginInsuranceRouteObject ?? {}) as InsuranceDetailsParams;
  useStore.setState({ preLoginInsurance: false, preLoginInsuranceRouteObject: null });
  return ['insurance_details', { params }];
}
