import { useContext } from 'react';
import { testIds } from '#/components/global/testIds';
import { type lumpsum, sip } from '#/core/constants';
import { BasketInReviewContext } from '../BasketInReviewContext';

const cart = testIds.diyFlow;
const basket = testIds.basketFlow;

/** The test identifiers of the SIPs' header in a goal's basket. No other header has any. */
export function useHeaderIds(kind: typeof sip | typeof lumpsum, count: number, amount?: number) {
  const basketNumber = useContext(BasketInReviewContext);
  if (basketNumber === undefined || kind !== sip) return undefined;
  return {
    header: basket.collapsible_sip_header_container,
    label: `${basket.collapsible_sip_header_label}${count}_tab_${basketNumber}`,
    amount: `${basket.collapsible_sip_header_value}${amount ?? ''}_tab_${basketNumber}`,
  };
}

/** The test identifiers of an order's card, by its index in the list. A goal's baskets have their own. */
export function useCardIds(index: number) {
  const basketNumber = useContext(BasketInReviewContext);
  const checkbox = cart.diy_investment_cart_checkbox + index;
  if (basketNumber === undefined) {
    return {
      checkbox,
      lumpsumCard: undefined,
      title: cart.diy_investment_cart_title + index,
      folio: cart.diy_investment_cart_folio + index,
      amountLabel: cart.diy_investment_cart_sip_amount + index,
      amount: cart.diy_investment_cart_sip_amount_value + index,
      dateLabel: cart.diy_investment_cart_sip_date + index,
      date: cart.diy_investment_cart_sip_date_value + index,
      instalmentsLabel: undefined,
      instalments: undefined,
      edit: undefined,
      editText: cart.diy_investment_cart_edit_btn + index,
      delete: cart.diy_investment_cart_delete_btn + index,
    };
  }
  const suffix = `${index}_tab_${basketNumber}`;
  return {
    checkbox,
    lumpsumCard: basket.basket_item_lumpsum_container + suffix,
    title: basket.basket_cart_sip_item_title + suffix,
    folio: basket.basket_cart_sip_item_folio + suffix,
    amountLabel: basket.basket_cart_item_sip_amount_label + suffix,
    amount: basket.basket_cart_item_sip_amount_value + suffix,
    dateLabel: basket.basket_cart_item_sip_date_label + suffix,
    date: basket.basket_cart_item_sip_date_value + suffix,
    instalmentsLabel: basket.basket_cart_item_sip_instalment_label + suffix,
    instalments: basket.basket_cart_item_sip_instalment_value + suffix,
    edit: basket.basket_cart_item_sip_edit_scheme + suffix,
    editText: `${basket.basket_cart_item_sip_edit_scheme_text}_${suffix}`,
    delete: basket.basket_cart_lumpsum_delete_btn + index,
  };
}
