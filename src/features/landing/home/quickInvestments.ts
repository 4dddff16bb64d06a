import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import type { Destination } from '#/core/navigation/routes';
import {
  CreateFDIcon,
  DebtFundsIcon,
  EquityFundsIcon,
  HybridFundsIcon,
  ModelPortfolioIcon,
  StartWith100Icon,
  TaxSaverFundsIcon,
  TopRatedFundsIcon,
} from '#/icons';

const { cta, channel } = analyticsKeys;

export interface QuickInvestment {
  /** The tile's name in code and analytics. It is the same in every language. */
  title: string;
  label: TextKey;
  Icon: ComponentType<SvgProps>;
  cta: string;
  /** The filter for the list of funds. Without one, the tile leads elsewhere. */
  filter?: Record<string, number | number[]>;
}

const FIXED_DEPOSITS = 'Create Fixed Deposits';
const MODEL_PORTFOLIO = 'Model Portfolio';

const label = 'common.quick_investment.';

export const QUICK_INVESTMENTS: QuickInvestment[] = [
  {
    title: FIXED_DEPOSITS,
    label: `${label}create_fixed_deposits`,
    Icon: CreateFDIcon,
    cta: cta.CreateFixedDeposit,
  },
  {
    title: MODEL_PORTFOLIO,
    label: `${label}model_portfolio`,
    Icon: ModelPortfolioIcon,
    cta: cta.ModelPortfolio,
  },
  {
    title: 'Tax Saver Funds',
    label: `${label}tax_saver_funds`,
    Icon: TaxSaverFundsIcon,
    cta: cta.TaxSaverFunds,
    filter: { instrumentCategoryId: [23] },
  },
  {
    title: 'Top Rated Funds',
    label: `${label}top_rated_funds`,
    Icon: TopRatedFundsIcon,
    cta: cta.TopRatedFunds,
    filter: { instrumentRecommendationType: [1] },
  },
  {
    title: 'Start with ₹100',
    label: `${label}start_with_100`,
    Icon: StartWith100Icon,
    cta: cta.StartWith100,
    filter: { mutualFundsMinSIPAmount: 100 },
  },
  {
    title: 'Debt Funds',
    label: `${label}debt_funds`,
    Icon: DebtFundsIcon,
    cta: cta.DebtFunds,
    filter: { instrumentAssetId: [4] },
  },
  {
    title: 'Equity Funds',
    label: `${label}equity_funds`,
    Icon: EquityFundsIcon,
    cta: cta.EquityFunds,
    filter: { instrumentAssetId: [5] },
  },
  {
    title: 'Hybrid Funds',
    label: `${label}hybrid_funds`,
    Icon: HybridFundsIcon,
    cta: cta.HybridFunds,
    filter: { instrumentAssetId: [9] },
  },
];

interface Journey {
  /** The analytics channel of the journey. The sign-up of guests has its own. */
  channel?: string;
  destination: Destination;
  /** A guest continues with deposits after the sign-in. */
  isDepositWaiting?: boolean;
}

/** Where a tile leads. */
export function journeyOf({ title, label, filter }: QuickInvestment, isSignedIn: boolean): Journey {
  if (title === FIXED_DEPOSITS) {
    return isSignedIn
      ? { channel: channel.Discover, destination: ['fd_journey'] }
      : { destination: ['auth', { screen: 'signUp' }], isDepositWaiting: true };
  }
  if (title === MODEL_PORTFOLIO)
    return { channel: channel.Model_Portfolio, destination: ['model_portfolio'] };
  const params = { bannerType: title, bannerLabel: label, ...filter };
  return { channel: `DIY : ${title}`, destination: ['diy_journey', { screen: 'filter', params }] };
}
