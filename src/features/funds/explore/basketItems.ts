import type { CartItem } from '#/bank/cart/types';
import { MODEL_INSTALMENT_COUNT } from '#/core/constants';

const BASKETS = [1, 2, 3] as const;

interface BasketKind {
  fromModel: boolean;
  /** The bank's code for a purchase. */
  buy?: number;
}

/** A fund from the cart, in the form that the review of a goal's basket needs. */
const formatCartItem = (item: CartItem, basketId: number | undefined, { fromModel, buy }: BasketKind) => ({
  startDateForSip: item.startDateForSip,
  endDateForSip: fromModel ? undefined : item.endDateForSip,
  totalAmount: item.totalAmount,
  transactionTypeId: item.transactionTypeId,
  frequency: item.frequency,
  name: item.instrument?.fullName,
  serviceProviderId: item.instrument?.serviceProviderId,
  serviceProviderAccountId: item.serviceProviderAccountId,
  serviceProviderNumber: item.serviceProviderAccount?.accountNumber,
  frequencyDay: item.frequencyDay,
  goalId: item.goalId,
  basketId,
  instrumentId: item.instrumentId,
  modeOfTransaction: buy,
  transactionSubType: item.transactionSubType,
  isBucketInvestment: fromModel,
  isSelected: true,
  transactionCount: fromModel ? (item.transactionCount ?? MODEL_INSTALMENT_COUNT) : undefined,
  instrumentRecommendationType: item.instrument?.recommendationType,
});

export type AddMoreSchemeItem = ReturnType<typeof formatCartItem>;

/** All chosen funds for the current basket, followed by copies for the other baskets. */
export const basketItems = (
  chosen: CartItem[],
  forOtherBaskets: CartItem[],
  basketId: number | undefined,
  kind: BasketKind,
): AddMoreSchemeItem[] => [
  ...chosen.map(item => formatCartItem(item, basketId, kind)),
  ...BASKETS.filter(other => other !== basketId).flatMap(other =>
    forOtherBaskets.map(item => formatCartItem(item, other, kind)),
  ),
];
