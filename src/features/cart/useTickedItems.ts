import { useMemo, useState } from 'react';
import { unresolvedOrders } from '#/bank/cart/orderState';
import type { Cart, CartItem } from '#/bank/cart/types';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';

/**
 * The items of a cart, and which of them the customer has ticked. At first everything is ticked, except what a basket
 * has left there, and what the bank may be working on. What the bank has just rejected (`rejectedItemIds`) is ticked,
 * too.
 */
export function useTickedItems(cart?: Cart, rejectedItemIds?: number[]) {
  /** What the bank may be working on, as of the last visit: an order that is just being sent still shows as ticked. */
  const [sent, setSent] = useState(unresolvedOrders);
  useOnNavigationFocus(() => setSent(unresolvedOrders()));
  const triesOf = ({ id }: CartItem) => sent.filter(({ cartItemIds }) => cartItemIds.includes(id)).length;
  const unconfirmed = useStore(state => state.unconfirmedOrders);
  /** Stored, because the list of funds leads back here with other parameters. */
  const [rejected] = useState(rejectedItemIds);
  /**
   * What the customer has ticked (true) or unticked. The key contains the item's id, since one scheme may be in the
   * cart twice, for two folios. It also contains the number of tries: each time its answer is lost, an order has to be
   * ticked again.
   */
  const [choices, setChoices] = useState<Record<string, boolean>>({});
  const keyOf = (item: CartItem) => `${item.id}/${triesOf(item)}`;
  /**
   * Whether a basket has left this order in the cart. If the phone closed the app before it knew the ids, the bank's
   * data still identifies those of a model portfolio. Orders without a basket may be marked as a model's too, but the
   * customer has chosen them here.
   */
  const isLeftOver = ({ id, isModelPortfolio, basketId }: CartItem) =>
    !rejected?.includes(id) && ((isModelPortfolio && basketId) || unconfirmed.includes(id));
  const isTicked = (item: CartItem, chosen: typeof choices) =>
    chosen[keyOf(item)] ?? !(isLeftOver(item) || triesOf(item));

  // Memoized, so that a tick on one item doesn't re-render the others.
  const all = useMemo(() => cart?.cartItems.map(item => ({ ...item, isSelected: true })), [cart]);
  const items = all?.map(item => (isTicked(item, choices) ? item : { ...item, isSelected: false }));
  const ticked = items?.filter(({ isSelected }) => isSelected) ?? [];
  const toggleItem = (item: CartItem) => {
    const key = keyOf(item);
    setChoices(before => ({ ...before, [key]: !isTicked(item, before) }));
  };
  return { items, ticked, toggleItem };
}
