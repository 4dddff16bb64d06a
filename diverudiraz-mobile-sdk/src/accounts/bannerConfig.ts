import type { ColorName } from '#/components/packages/theme';
import type { IconName } from '../kit/icons';
import type { AssetClass } from '../settings/constants';
import type { StringKey } from '../settings/strings';
import { getInvestmentText } from './offer';

type ByClass<Config> = Partial<Record<AssetClass, Config>>;

interface AnalyserBanner {
  title: StringKey;
  description: StringKey;
  backgroundColor: ColorName;
  titleGradient: [string, string];
  descriptionColor: ColorName;
  arrowColor: ColorName;
}

/**
 * The banners below the accounts of a class, which lead to the analyser. A function, because what the channel offers
 * may change.
 */
export const AnalyserBannerConfig = (): ByClass<AnalyserBanner> => ({
  DEPOSIT: {
    title: 'spendAnalyserBannerTitle',
    description: 'spendAnalyserBannerDesc',
    backgroundColor: 'TERTIARY.VIOLET.100',
    titleGradient: ['#3F2AAE', '#7454F2'],
    descriptionColor: 'NEUTRAL.900',
    arrowColor: 'TERTIARY.VIOLET.500',
  },
  INVESTMENT: {
    title: 'portfolioAnalyserBannerTitle',
    description: getInvestmentText<StringKey>(
      'portfolioAnalyserBannerDesc',
      'portfolioAnalyserBannerDescEquities',
      'portfolioAnalyserBannerDescEtf',
    ),
    backgroundColor: 'TERTIARY.PURPLE.100',
    titleGradient: ['#692387', '#AB47BC'],
    descriptionColor: 'NEUTRAL.900',
    arrowColor: 'TERTIARY.PURPLE.500',
  },
});

interface NewAssetBanner {
  label?: StringKey;
  title: StringKey;
  descriptionSmall: StringKey;
  descriptionLarge: StringKey;
  backgroundColor: ColorName;
  titleGradient: [string, string];
  descriptionColor: ColorName;
  labelColor: ColorName;
  buttonText: StringKey;
  icon: IconName;
  tooltipTitle: StringKey;
  tooltipDesc: StringKey;
}

const shared = {
  titleGradient: ['#FEF0B0', '#F99F35'] as [string, string],
  descriptionColor: 'SHADES.WHITE_00',
  labelColor: 'TERTIARY.YELLOW.500',
  buttonText: 'addNow',
} satisfies Partial<NewAssetBanner>;

/** The banners that invite customers to link a first account of a class. */
export const NewAssetBannerConfig = (): ByClass<NewAssetBanner> => ({
  DEPOSIT: {
    ...shared,
    title: 'trackBankAccounts',
    descriptionSmall: 'addBankAccBannerDescSmall',
    descriptionLarge: 'addBankAccBannerDescLarge',
    backgroundColor: 'TERTIARY.PURPLE.900',
    icon: 'AddBankAcc',
    tooltipTitle: 'bankAccountsTooltipTitle',
    tooltipDesc: 'bankAccountsTooltipDesc',
  },
  INVESTMENT: {
    ...shared,
    label: 'introducing',
    ...getInvestmentText<
      Pick<NewAssetBanner, 'title' | 'descriptionSmall' | 'descriptionLarge' | 'tooltipDesc'>
    >(
      {
        title: 'trackDematAccounts',
        descriptionSmall: 'addDematBannerDescSmall',
        descriptionLarge: 'addDematBannerDescLarge',
        tooltipDesc: 'dematTooltipDesc',
      },
      {
        title: 'trackDematAccountsEquities',
        descriptionSmall: 'addDematBannerDescSmallEquities',
        descriptionLarge: 'addDematBannerDescLargeEquities',
        tooltipDesc: 'dematTooltipDescEquities',
      },
      {
        title: 'trackDematAccountsEtf',
        descriptionSmall: 'addDematBannerDescSmallEtf',
        descriptionLarge: 'addDematBannerDescLargeEtf',
        tooltipDesc: 'dematTooltipDescEtf',
      },
    ),
    backgroundColor: 'TERTIARY.VIOLET.900',
    icon: 'AddDemat',
    tooltipTitle: 'dematTooltipTitle',
  },
});
