import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { type DateValue, dateDiffirence, formatDateWithCustomFormat } from '#/core/dates/dates';
import type { TextKey } from '#/core/i18n/i18n';

export const AssetTypeId = { Debt: 4, Equity: 5, Hybrid: 9, 4: 'Debt', 5: 'Equity', 9: 'Hybrid' } as const;

/** A security that a fund holds. */
interface FundHolding {
  childRatingName?: string;
  childAssetName?: string;
  /** The share of the fund, in percent. */
  securityExposure?: number;
  effectiveDate?: string;
}

// The colours are keys of the theme.

const RATING_COLORS = {
  'A1+': 'inProgressStatusText',
  AAA: 'lightBlueIcon',
  SOV: 'dotYellow',
  'AA+': 'chartDotOrange',
  Others: 'lightGrayText',
} as const;

export const fundAssetAllocationColor = [
  { label: 'Equity', labelColor: 'inProgressStatusText' },
  { label: 'Debt', labelColor: 'lightBlueIcon' },
  { label: 'Others', labelColor: 'dotYellow' },
  { label: 'Other', labelColor: 'dotYellow' },
  { label: 'Commodities', labelColor: 'dotYellow' },
] as const;

export const fundCategoryAllocationColor = [
  { label: 'Small', labelColor: 'inProgressStatusText' },
  { label: 'Large', labelColor: 'dotYellow' },
  { label: 'Medium', labelColor: 'lightBlueIcon' },
] as const;

export const colorArray = [
  { lightColor: '#FDEDFA', darkColor: '#D072D6' },
  { lightColor: '#EBF9EF', darkColor: '#57DB9A' },
  { lightColor: '#FDF5ED', darkColor: '#EAB8A0' },
  { lightColor: '#F4F0FF', darkColor: '#CDBBFD' },
  { lightColor: '#FDEFED', darkColor: '#FEC93B' },
  { lightColor: '#EBFCFE', darkColor: '#93DFFC' },
  { lightColor: '#FDEFED', darkColor: '#F67C81' },
  { lightColor: '#F3F6FD', darkColor: '#7391EF' },
];

const weightOf = (holdings: FundHolding[]) =>
  holdings.reduce((sum, { securityExposure = 0 }) => sum + securityExposure, 0);

/** A fund's bonds by credit rating. Ratings without their own group count as "Others". */
export function groupByChildRating(holdings: FundHolding[] = []) {
  const ratingOf = ({ childRatingName = '' }: FundHolding) =>
    childRatingName in RATING_COLORS ? childRatingName : 'Others';
  return Object.entries(RATING_COLORS).map(([rating, labelColor]) => ({
    instrumentCategoryId: rating,
    instrumentCategoryName: rating,
    totalWeight: weightOf(holdings.filter(holding => ratingOf(holding) === rating)),
    labelColor,
  }));
}

/** A fund's holdings by kind of asset. */
export function getGroupedArrayByAssetName(holdings: FundHolding[] = []) {
  const names = [...new Set(holdings.map(holding => holding.childAssetName))];
  return names.map(name => ({
    id: name,
    name,
    weight: weightOf(holdings.filter(holding => holding.childAssetName === name)),
  }));
}

type Share = number | null;

interface MarketCaps {
  assetId?: number;
  giantMarketCapPercentage?: Share;
  largeMarketCapPercentage?: Share;
  midMarketCapPercentage?: Share;
  smallMarketCapPercentage?: Share;
  tinyMarketCapPercentage?: Share;
  cashOthersMarketCapPercentage?: Share;
}

/** A fund's holdings by company size. Empty if the bank has no figures. */
export function getCategoryAllocationArray(fund: MarketCaps, t: (key: TextKey) => string) {
  const {
    largeMarketCapPercentage: large,
    midMarketCapPercentage: mid,
    smallMarketCapPercentage: small,
  } = fund;
  if (large === null || mid === null || small === null) return [];
  const cash = {
    id: 'cash_and_other',
    name: t('fund_details.cash_and_others'),
    weight: fund.cashOthersMarketCapPercentage,
  };
  if (fund.assetId === AssetTypeId.Equity) {
    return [
      { id: 'large', name: t('common.large_cap'), weight: large },
      { id: 'mid', name: t('fund_details.mid_cap'), weight: mid },
      { id: 'small', name: t('fund_details.small_cap'), weight: small },
      cash,
    ];
  }
  return [
    { id: 'giant', name: t('fund_details.giant'), weight: fund.giantMarketCapPercentage },
    { id: 'large', name: t('fund_details.large'), weight: large },
    { id: 'mid', name: t('fund_details.medium'), weight: mid },
    { id: 'small', name: t('fund_details.small'), weight: small },
    { id: 'tiny', name: t('fund_details.tiny'), weight: fund.tinyMarketCapPercentage },
    cash,
  ];
}

/** The latest day on which a fund has published its holdings. */
export function getFormattedEffectiveDate(holdings?: FundHolding[] | null) {
  const date = holdings?.[0]?.effectiveDate;
  return date ? formatDateWithCustomFormat(date, dateFormats.DDMMMYYYY_DASH) : null;
}

export const DateFormatToDD_MMM_YYYY = (date: DateValue) =>
  formatDateWithCustomFormat(date, dateFormats.DDMMMYYYY_DASH) || HYPHEN_PLACEHOLDER;

/** Sorts fund managers, the most recent one first. */
export const sortFundManagerBYSinceDate = <T extends { fundManagerSince?: string }>(managers: T[] = []) =>
  [...managers].sort((a, b) => dateDiffirence(b.fundManagerSince, a.fundManagerSince));
