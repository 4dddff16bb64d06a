import { useTranslation } from 'react-i18next';
import { testIds } from '#/components/global/testIds';
import { customCurrencyFormatter } from '#/core/money/money';
import { CartPartHeading } from './CartPartHeading';
import { type CartPart, partTitle } from './parts';

const ids = testIds.diyFlow;

interface SectionDIYHeaderProps {
  /** The orders are SIPs, otherwise lump sums. */
  sip?: boolean;
  /** The orders stop SIPs, or sell. */
  stop?: boolean;
  investmentCount: number;
  totalAmount: number;
}

function partOf(isSip: boolean, isStop: boolean): CartPart {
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
    <CartPartHeading
      isStop={stop}
      title={partTitle(partOf(sip, stop), investmentCount, t)}
      amount={totalAmount === 0 ? undefined : customCurrencyFormatter(totalAmount)}
      titleKey={ids[`diy_investment_cart_list_${kind}`]}
      amountKey={ids[`diy_investment_cart_list_item_${kind}`]}
    />
  );
}
