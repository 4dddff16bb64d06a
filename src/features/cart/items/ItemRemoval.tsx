import { useContext, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import type { Cart, CartItem } from '#/bank/cart/types';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useAsyncDialog } from '#/core/hooks/useAsyncDialog';
import { useBankChange } from '#/core/hooks/useBankCall';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { BasketInReviewContext } from '../BasketInReviewContext';
import { removeOrders } from '../emptyCart';
import { fundNameOf } from './reviewedItem';

const { diyFlow, basketFlow } = testIds;
const { pages, cta } = analyticsKeys;

/**
 * Removes an item from the cart, after the customer has confirmed it. The screen has to show
 * `<ItemRemoval {...removal} />`.
 */
export function useItemRemoval(cart?: Cart) {
  const { handleClickEvent } = useHandleAdobeEvents(pages.Investment_CART);
  const { open, ask } = useAsyncDialog<CartItem, boolean>();
  const close = useEffectEvent(() => open?.answer(false));
  // When the customer leaves, perhaps by a link, the cart may change. The bank would refuse a change to the old one.
  useOnNavigationFocus(() => () => close());
  const [removeItem, isRemoving] = useBankChange(async (item: CartItem) => {
    await removeOrders(cart, [item.id]);
    const { addDateAndId, setAddDateAndId } = useStore.getState();
    setAddDateAndId(addDateAndId.filter(({ instrumentId }) => instrumentId !== item.instrumentId));
  });
  const remove = async (item: CartItem) => {
    handleClickEvent(cta.Delete, 'cta');
    if (await ask(item)) await removeItem(item);
  };
  return { open, isRemoving, remove };
}

export function ItemRemoval({ open }: Pick<ReturnType<typeof useItemRemoval>, 'open'>) {
  const { t } = useTranslation();
  const isBasket = useContext(BasketInReviewContext) !== undefined;
  const keep = () => open?.answer(false);
  return (
    <BottomModalWithDualButton
      isVisible={open !== null}
      onClose={keep}
      title={t('goal.want_to_delete_scheme')}
      titleKey={
        isBasket ? basketFlow.basket_edit_fund_delete_modal_title : diyFlow.diy_edit_fund_delete_modal_title
      }
      description={open && fundNameOf(open.question)}
      descriptionKey={
        isBasket
          ? basketFlow.basket_edit_fund_delete_modal_fund_name
          : diyFlow.diy_edit_fund_delete_modal_fund_name
      }
      trackingPageName={pages.Back_from_Investment_cart_page}
      rightButtonLabel={t('common.delete')}
      trackingRightButtonName={cta.Delete}
      onPressRightButton={() => open?.answer(true)}
      trackingLeftButtonName={cta.Cancel}
      onPressLeftButton={keep}
    />
  );
}
