import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { CartItem } from '#/bank/cart/types';
import { Box } from '#/components/global/Box';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { lumpsum, sip } from '#/core/constants';
import { BasketInReviewContext } from './BasketInReviewContext';
import { isSip } from './items/facts';
import { CartBadges } from './list/CartBadges';
import { CustomCartList } from './list/CustomCartList';
import { type CartPart, partTitle, splitCart, totalAmountOf } from './parts';

type TickedItem = CartItem & { isSelected: boolean };

interface CartPartsProps {
  items: TickedItem[];
  /** The cart has been changed, and is reloading. */
  isLoading?: boolean;
  isDiyFlow: boolean;
  handleChecked: (item: CartItem) => void;
  handleEdit: (item: CartItem) => void;
  deleteFund: (item: CartItem) => void;
}

/**
 * The cart in four parts: SIPs and lump sums, each bought or sold. The customer chooses whether SIPs or lump sums come
 * first.
 */
export function CartParts({ items, isLoading, ...list }: CartPartsProps) {
  const { t } = useTranslation();
  const isBasket = useContext(BasketInReviewContext) !== undefined;
  const parts = splitCart(items);
  const hasSip = items.some(isSip);
  const [wantsSipsFirst, setWantsSipsFirst] = useState(true);
  const [areSipsOpen, setAreSipsOpen] = useState(true);
  const [areLumpsumsOpen, setAreLumpsumsOpen] = useState(true);
  const areSipsFirst = hasSip && wantsSipsFirst;

  const part = (name: CartPart) => {
    const own = parts[name];
    const isFlowFrom = own.some(isSip) ? sip : lumpsum;
    return (
      <CustomCartList
        key={name}
        {...list}
        list={own}
        header={
          isBasket && isFlowFrom === lumpsum
            ? t('goal.lumpsum_header', { count: own.length })
            : partTitle(name, own.length, t)
        }
        isFlowFrom={isFlowFrom}
        amount={totalAmountOf(own)}
        showDetails={isFlowFrom === sip ? areSipsOpen : areLumpsumsOpen}
        handleShowDetails={isFlowFrom === sip ? setAreSipsOpen : setAreLumpsumsOpen}
      />
    );
  };
  const sips = [part('sipsToStart'), part('sipsToStop')];
  const lumpsums = [part('lumpsumsToBuy'), part('lumpsumsToSell')];
  return (
    <>
      <Box padding="spacing16">
        <CartBadges
          sipCount={parts.sipsToStart.length}
          lumpsumCount={parts.lumpsumsToBuy.length}
          sipTotal={totalAmountOf(parts.sipsToStart)}
          lumpsumTotal={totalAmountOf(parts.lumpsumsToBuy)}
          isSipBadgeActive={areSipsFirst}
          handleSelectBadge={setWantsSipsFirst}
        />
      </Box>
      {isLoading ? <PageLoader /> : areSipsFirst ? [...sips, ...lumpsums] : [...lumpsums, ...sips]}
    </>
  );
}
