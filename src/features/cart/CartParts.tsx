import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { lumpsum, sip } from '#/core/constants';
import type { TextKey } from '#/core/i18n';
import { splitCart } from './cartScope';
import { isSip } from './items/facts';
import { CartBadges } from './list/CartBadges';
import { CustomCartList } from './list/CustomCartList';
import type { CartItem } from './types';

type TickedItem = CartItem & { isSelected: boolean };

const total = (items: CartItem[]) => items.reduce((sum, { totalAmount = 0 }) => sum + totalAmount, 0);

interface CartPartsProps {
  items: TickedItem[];
  isLoading?: boolean;
  isDiyFlow: boolean;
  /** A proposed basket, in which nothing is sold. */
  isBasket?: boolean;
  handleChecked: (item: CartItem) => void;
  handleEdit: (item: CartItem) => void;
  deleteFund: (item: CartItem) => void;
}

/** SIPs and lump sums, what is bought and what is sold; the customer says which kind comes first. */
export function CartParts({ items, isBasket, ...list }: CartPartsProps) {
  const { t } = useTranslation();
  const { sipsToStart, sipsToStop, lumpsumsToBuy, lumpsumsToSell } = splitCart(items);
  const hasSip = items.some(isSip);
  const [wantsSipsFirst, setWantsSipsFirst] = useState<boolean>();
  const [areSipsOpen, setAreSipsOpen] = useState(true);
  const [areLumpsumsOpen, setAreLumpsumsOpen] = useState(true);
  const areSipsFirst = wantsSipsFirst ?? hasSip;

  const part = (own: TickedItem[], one: TextKey, several: TextKey) => {
    const isFlowFrom = own.some(isSip) ? sip : lumpsum;
    return (
      <CustomCartList
        key={one}
        {...list}
        list={own}
        header={
          isBasket && isFlowFrom === lumpsum
            ? t('goal.lumpsum_header', { count: own.length })
            : `${own.length} ${t(own.length > 1 ? several : one)}`
        }
        isFlowFrom={isFlowFrom}
        amount={total(own)}
        showDetails={isFlowFrom === sip ? areSipsOpen : areLumpsumsOpen}
        handleShowDetails={isFlowFrom === sip ? setAreSipsOpen : setAreLumpsumsOpen}
      />
    );
  };
  const sips = [
    part(sipsToStart, 'diy.sip_to_start', 'diy.sips_to_start'),
    part(sipsToStop, 'diy.sip_to_stop', 'diy.sips_to_stop'),
  ];
  const lumpsums = [
    part(lumpsumsToBuy, 'diy.lumpsum_to_buy', 'diy.lumpsums_to_buy'),
    part(lumpsumsToSell, 'diy.lumpsum_to_sell', 'diy.lumpsums_to_sell'),
  ];
  return (
    <>
      <Box padding="spacing16">
        <CartBadges
          sipCount={sipsToStart.length}
          lumpsumCount={lumpsumsToBuy.length}
          sipTotal={total(sipsToStart)}
          lumpsumTotal={total(lumpsumsToBuy)}
          isSipBadgeActive={areSipsFirst}
          handleSelectBadge={setWantsSipsFirst}
        />
      </Box>
      {areSipsFirst ? [...sips, ...lumpsums] : [...lumpsums, ...sips]}
    </>
  );
}
