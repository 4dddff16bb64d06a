import type { DashboardTmv } from '#/bank/portfolio/types';
import type { TextKey } from '#/core/i18n/i18n';
import type { Amount } from '#/core/money/money';

export type HoldingCardType = 'mutualFund' | 'deposit' | 'demat';

export interface Figure {
  labelKey: TextKey;
  value: Amount;
  /** In per cent. With it, the value shows as a gain or a loss. */
  change?: number;
}

export interface HoldingCard {
  cardType: HoldingCardType;
  titleKey: TextKey;
  /** One or two. The second is at the right. */
  figures: Figure[];
  /** The customer has none of this product: the card invites them to start. */
  isEmpty: boolean;
}

/** Null means unknown: then the card mustn't claim that there is nothing. */
const isNothing = (amount?: number | null) => amount !== null && !(Number(amount) > 0);

/** One card for each product that the customer can hold. */
export function holdingCards({ data }: DashboardTmv): HoldingCard[] {
  const { totalMF, profitMF, percentageProfitLossMF } = data;
  const { totalDeposit, totalDepositMaturityAmount, totalDemat = 0, hasDematAccount } = data;
  const cards: HoldingCard[] = [
    {
      cardType: 'mutualFund',
      titleKey: 'common.mutual_funds',
      figures: [
        { labelKey: 'common.market_value', value: totalMF },
        {
          labelKey: 'dashboard.gain',
          value: profitMF || undefined,
          change: percentageProfitLossMF || undefined,
        },
      ],
      isEmpty: isNothing(totalMF),
    },
    {
      cardType: 'deposit',
      titleKey: 'dashboard_holding.deposit',
      figures: [
        { labelKey: 'common.maturity_value', value: totalDepositMaturityAmount },
        { labelKey: 'dashboard.invested_value', value: totalDeposit },
      ],
      isEmpty: isNothing(totalDeposit) || isNothing(totalDepositMaturityAmount),
    },
  ];
  if (hasDematAccount && totalDemat !== null && Number(totalDemat) >= 0) {
    cards.push({
      cardType: 'demat',
      titleKey: 'dashboard_holding.Stocks_and_Bonds',
      figures: [{ labelKey: 'common.market_value', value: totalDemat }],
      isEmpty: false,
    });
  }
  return cards;
}
