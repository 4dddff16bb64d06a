import type { DashboardTmv } from '#/bank/portfolio/types';
import type { TextKey } from '#/core/i18n/i18n';
import type { Destination } from '#/core/navigation/routes';

/** A card of the header: one kind of product, and where it leads. */
export interface HoldingTypeItem {
  titleKey: TextKey;
  /** The meaning of the value. Funds show their gain instead. */
  label?: TextKey;
  value: number;
  profitMF?: number | null;
  percentageProfitLossMF?: number | null;
  destination: Destination;
  btnName?: TextKey;
  /** The customer has none of this product: the card invites them to start. */
  showStartInvestingBtn: boolean;
}

export const isNumberZero = (value: unknown) => Number(value) === 0;

/** One card for each product, sorted by value. A card without a known total shows none. */
export function holdingTypes({ data }: DashboardTmv): HoldingTypeItem[] {
  const { totalMF = 0, totalDeposit = 0, totalDemat = 0, hasDematAccount } = data;
  const hasNoFunds = Number(totalMF) <= 0;
  const hasNoDeposits = Number(totalDeposit) <= 0;
  const cards: (Omit<HoldingTypeItem, 'value'> & { value: number | null })[] = [
    {
      titleKey: 'common.mutual_fund',
      value: totalMF,
      profitMF: data.profitMF,
      percentageProfitLossMF: data.percentageProfitLossMF,
      showStartInvestingBtn: hasNoFunds,
      destination: hasNoFunds
        ? ['diy_journey', { screen: 'filter' }]
        : ['dashboard_holdings', { screen: 'mutual_fund_holdings' }],
    },
    {
      titleKey: 'dashboard.deposits',
      label: 'dashboard.invested_value',
      value: totalDeposit,
      showStartInvestingBtn: hasNoDeposits,
      destination: hasNoDeposits ? ['fd_journey'] : ['deposit'],
    },
    {
      titleKey: 'dashboard_holding.Stocks_and_Bonds',
      label: 'common.market_value',
      value: totalDemat,
      showStartInvestingBtn: !hasDematAccount || isNumberZero(totalDemat),
      btnName: hasDematAccount ? undefined : 'fund_details.open_demat_ac',
      destination: ['demat'],
    },
  ];
  return cards
    .filter((card): card is HoldingTypeItem => card.value !== null)
    .sort((a, b) => Number(b.value) - Number(a.value));
}
