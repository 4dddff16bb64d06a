import type { CartItem } from '#/bank/cart/types';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { CartCollapsibleHeader, type CartCollapsibleHeaderProps } from './CartCollapsibleHeader';
import { CollapsibleCartItem, type CollapsibleCartItemProps } from './CollapsibleCartItem';

interface CustomCartListProps
  extends Omit<CartCollapsibleHeaderProps, 'count'>,
    Omit<CollapsibleCartItemProps, 'item' | 'index'> {
  list: (CartItem & { isSelected?: boolean })[];
  /** The cart has been changed, and is being read again. */
  isLoading?: boolean;
}

/** One part of the cart: SIPs to start or to stop, or lump sums to buy or to sell. Nothing shows without items. */
export function CustomCartList({
  list,
  isLoading,
  handleChecked,
  handleEdit,
  deleteFund,
  isDiyFlow,
  ...header
}: CustomCartListProps) {
  if (isLoading) return <PageLoader />;
  if (list.length === 0) return null;
  return (
    <>
      <CartCollapsibleHeader {...header} count={list.length} />
      {header.showDetails &&
        list.map((item, index) => (
          <CollapsibleCartItem
            key={item.id}
            {...{ item, index, handleChecked, handleEdit, deleteFund, isDiyFlow }}
          />
        ))}
    </>
  );
}
