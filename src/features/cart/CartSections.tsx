import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { CartItem } from '#/bank/cart/types';
import { Box } from '#/components/global/Box';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { lumpsum, sip } from '#/core/constants';
import { BasketInReviewContext } from './BasketInReviewContext';
import { isSip } from './items/reviewedItem';
import { CartBadges } from './list/CartBadges';
import { CustomCartList } from './list/CustomCartList';
import { type CartSection, sectionTitle, splitCart, totalAmountOf } from './sections';

type TickedItem = CartItem & { isSelected: boolean };

interface CartSectionsProps {
  items: TickedItem[];
  /** The cart has been changed, and is reloading. */
  isLoading?: boolean;
  isDiyFlow: boolean;
  handleChecked: (item: CartItem) => void;
  handleEdit: (item: CartItem) => void;
  deleteFund: (item: CartItem) => void;
}

/**
 * The cart in four sections: SIPs and lump sums, each bought or sold. The customer chooses whether SIPs or lump sums
 * come first.
 */
export function CartSections({ items, isLoading, ...list }: CartSectionsProps) {
  const { t } = useTranslation();
  const isBasket = useContext(BasketInReviewContext) !== undefined;
  const sections = splitCart(items);
  const hasSip = items.some(isSip);
  const [wantsSipsFirst, setWantsSipsFirst] = useState(true);
  const [areSipsOpen, setAreSipsOpen] = useState(true);
  const [areLumpsumsOpen, setAreLumpsumsOpen] = useState(true);
  const areSipsFirst = hasSip && wantsSipsFirst;

  const renderSection = (name: CartSection) => {
    const sectionItems = sections[name];
    const isFlowFrom = sectionItems.some(isSip) ? sip : lumpsum;
    return (
      <CustomCartList
        key={name}
        {...list}
        list={sectionItems}
        header={
          isBasket && isFlowFrom === lumpsum
            ? t('goal.lumpsum_header', { count: sectionItems.length })
            : sectionTitle(name, sectionItems.length, t)
        }
        isFlowFrom={isFlowFrom}
        amount={totalAmountOf(sectionItems)}
        showDetails={isFlowFrom === sip ? areSipsOpen : areLumpsumsOpen}
        handleShowDetails={isFlowFrom === sip ? setAreSipsOpen : setAreLumpsumsOpen}
      />
    );
  };
  const sips = [renderSection('sipsToStart'), renderSection('sipsToStop')];
  const lumpsums = [renderSection('lumpsumsToBuy'), renderSection('lumpsumsToSell')];
  return (
    <>
      <Box padding="spacing16">
        <CartBadges
          sipCount={sections.sipsToStart.length}
          lumpsumCount={sections.lumpsumsToBuy.length}
          sipTotal={totalAmountOf(sections.sipsToStart)}
          lumpsumTotal={totalAmountOf(sections.lumpsumsToBuy)}
          isSipBadgeActive={areSipsFirst}
          handleSelectBadge={setWantsSipsFirst}
        />
      </Box>
      {isLoading ? <PageLoader /> : areSipsFirst ? [...sips, ...lumpsums] : [...lumpsums, ...sips]}
    </>
  );
}
