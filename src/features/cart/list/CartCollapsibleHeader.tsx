import { TouchableOpacity } from 'react-native';
import type { CartItem } from '#/bank/cart/types';
import { Box } from '#/components/global/Box';
import { CollapsibleArrow } from '#/components/global/buttons/CollapsibleHeading';
import testID from '#/components/global/testID';
import { scale } from '#/components/global/theme/scale';
import { HYPHEN_PLACEHOLDER, type lumpsum, sip } from '#/core/constants';
import { customCurrencyFormatter } from '#/core/money/money';
import { CartSectionHeading } from '../CartSectionHeading';
import { CutoffPassed } from '../items/notices';
import { useHeaderIds } from './listIds';

export interface CartCollapsibleHeaderProps {
  /** With the number of items: "2 SIPs to Start". */
  header: string;
  amount?: number;
  showDetails: boolean;
  handleShowDetails: (isOpen: boolean) => void;
  isFlowFrom: typeof sip | typeof lumpsum;
  items: CartItem[];
}

/** The heading of a section of the cart. A press collapses or expands it. */
export function CartCollapsibleHeader({
  header,
  amount,
  showDetails,
  handleShowDetails,
  isFlowFrom,
  items,
}: CartCollapsibleHeaderProps) {
  const ids = useHeaderIds(isFlowFrom, items.length, amount);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={showDetails}
      onPress={() => handleShowDetails(!showDetails)}
      {...testID(ids?.header)}
    >
      <CartSectionHeading
        title={header}
        amount={amount ? customCurrencyFormatter(amount) : HYPHEN_PLACEHOLDER}
        titleKey={ids?.label}
        amountKey={ids?.amount}
      >
        <CollapsibleArrow isOpen={showDetails} />
      </CartSectionHeading>
      {isFlowFrom === sip && <CutoffPassed items={items} />}
      <Box height={scale(12)} backgroundColor="balanceBlueBox" />
    </TouchableOpacity>
  );
}
