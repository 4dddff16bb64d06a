import { useState } from 'react';
import type { CartItem } from '#/bank/cart/types';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useStore } from '#/core/store';
import { ViewCartButtonBlock } from '../ViewCartButtonBlock';
import { AddInBasketModal } from './AddInBasketModal';
import type { useFundCart } from './useFundCart';

const { pages, cta } = analyticsKeys;

/** The button to continue. It shows once a fund has been chosen. */
export function FundCartFooter({ cart }: { cart: ReturnType<typeof useFundCart> }) {
  const { handleClickEvent } = useHandleAdobeEvents(pages.Search_Mutual_Fund);
  const [isAsking, setIsAsking] = useState(false);
  const proceed = () => {
    const { addDateAndId, setAddDateAndId } = useStore.getState();
    if (addDateAndId.length > 0) setAddDateAndId([]);
    if (cart.isBasket) return setIsAsking(true);
    handleClickEvent(cta.View_Cart);
    cart.viewCart();
  };
  const answer = (forOtherBaskets: CartItem[]) => {
    setIsAsking(false);
    cart.moveToBasket(forOtherBaskets);
  };
  return (
    <>
      <ViewCartButtonBlock {...cart.journey} loading={cart.isBusy} onPress={proceed} />
      <LazyMount isOpen={isAsking}>
        {() => <AddInBasketModal isVisible={isAsking} cartData={cart.items} onAnswer={answer} />}
      </LazyMount>
    </>
  );
}
