import { useTranslation } from 'react-i18next';
import { testIds } from '#/components/global/testIds';
import { customCurrencyFormatter } from '#/core/money/money';
import { CartSectionHeading } from './CartSectionHeading';
import { type CartSection, sectionTitle } from './sections';

const ids = testIds.diyFlow;

interface SectionDIYHeaderProps {
  /** The orders are SIPs, otherwise lump sums. */
  sip?: boolean;
  /** The orders stop SIPs, or sell. */
  stop?: boolean;
  investmentCount: number;
  totalAmount: number;
}

function sectionOf(isSip: boolean, isStop: boolean): CartSection {
  if (isSip) return isStop ? 'sipsToStop' : 'sipsToStart';
  return isStop ? 'lumpsumsToSell' : 'lumpsumsToBuy';
}

/** The heading of a list of orders, with their number and total. */
export function SectionDIYHeader({
  sip = false,
  stop = false,
  investmentCount,
  totalAmount,
}: SectionDIYHeaderProps) {
  const { t } = useTranslation();
  const kind = `${sip ? 'sip' : 'lumpsum'}_${stop ? 'stop' : 'start'}` as const;
  return (
    <CartSectionHeading
      isStop={stop}
      title={sectionTitle(sectionOf(sip, stop), investmentCount, t)}
      amount={totalAmount === 0 ? undefined : customCurrencyFormatter(totalAmount)}
      titleKey={ids[`diy_investment_cart_list_${kind}`]}
      amountKey={ids[`diy_investment_cart_list_item_${kind}`]}
    />
  );
}
