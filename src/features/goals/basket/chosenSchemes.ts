import type { NewCartItem } from '#/bank/cart/types';
import type { BasketLine } from './basketBuilder';

/** A scheme from the list of funds, in the form in which that list passes it on. */
export interface ChosenScheme extends NewCartItem {
  name?: string;
  serviceProviderId?: number;
  /** The folio's number; a new one has none. */
  serviceProviderNumber?: string;
  instrumentRecommendationType?: number;
}

export const linesFrom = (chosen: ChosenScheme[]): BasketLine[] =>
  chosen.map(({ name, serviceProviderId, serviceProviderNumber, instrumentRecommendationType, ...item }) => ({
    ...item,
    id: 0,
    basketId: item.basketId ?? 1,
    isSelected: true,
    serviceProviderAccountId: item.serviceProviderAccountId || undefined,
    instrument: {
      fullName: name,
      serviceProviderId,
      recommendationType: instrumentRecommendationType,
      isRecommended: true,
    },
    serviceProviderAccount: serviceProviderNumber ? { accountNumber: serviceProviderNumber } : undefined,
    serviceProviderNumber: serviceProviderNumber ?? '',
  }));
