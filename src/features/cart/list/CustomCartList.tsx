import type { CartItem } from '#/bank/cart/types';
import { CartCollapsibleHeader, type CartCollapsibleHeaderProps } from './CartCollapsibleHeader';
import { CollapsibleCartItem, type CollapsibleCartItemProps } from './CollapsibleCartItem';

interface CustomCartListProps
  extends Omit<CartCollapsibleHeaderProps, 'items'>,
    Omit<CollapsibleCartItemProps, 'item' | 'index'> {
  list: (CartItem & { isSelected?: boolean })[];
}

/** One section of the cart: SIPs to start or to stop, or lump sums to buy or to sell. Nothing shows without items. */
export function CustomCartList({
  list,
  handleChecked,
  handleEdit,
  deleteFund,
  isDiyFlow,
  ...header
}: CustomCartListProps) {
  if (list.length === 0) return null;
  return (
    <>
      <CartCollapsibleHeader {...header} items={list} />
      {header.showDetails &&
        list.map((item, index) => (
          <CollapsibleCartItem
            key={item.id}
            item={item}
            index={index}
            handleChecked={handleChecked}
            handleEdit={handleEdit}
            deleteFund={deleteFund}
            isDiyFlow={isDiyFlow}
          />
        ))}
    </>
  );
}
