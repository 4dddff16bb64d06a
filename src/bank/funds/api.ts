import { nfoKeys, schemeOptionsKeys } from '#/core/constants';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { pageSchema } from '#/core/query/pagedQuery';
import { number } from '#/core/schema';
import { PRODUCT } from '#/core/user/account';
import { FundDetailData, SchemeListItem } from './fundRecord';

const REPORTING = 'Reporting/InstrumentsReporting/';

/** The search for schemes: those to buy, new fund offers, or those that a holding can be switched to. */
export const schemeSearchPath = REPORTING + API_ENDPOINTS.searchForReporting;

export const OffersPage = pageSchema(SchemeListItem, { totalNfo: number });

/** A query about one scheme. Its `key` doesn't name the scheme, so that journeys can invalidate all schemes at once. */
export const queryForFund = (instrumentId: number, call: keyof typeof API_ENDPOINTS) => ({
  key: REPORTING + API_ENDPOINTS[call],
  path: `${REPORTING}${instrumentId}/${API_ENDPOINTS[call]}`,
});

/** Everything about one scheme, such as its limits, the days for plans, and the orders that it accepts. */
export const FundDetailsData = async (instrumentId: number) =>
  parseResponse(await customerApi.get(queryForFund(instrumentId, 'getFundDetails').path), FundDetailData);

export interface FundSearch {
  keyword: string;
  categories?: number[];
  assets?: number[];
  houses?: number[];
  /** "Z" growth, "Y" reinvestment, "N" payout. An empty list allows any. */
  schemeOptions: string[];
  recommendations?: number[];
  /** The smallest amount that a monthly SIP in the fund may have. */
  minSipAmount?: number;
}

/**
 * The query for funds that are open to everybody, for single purchases and for SIPs. A status of 1 means "open"; what
 * the types stand for, only the bank knows.
 */
export const fundsQuery = (search: FundSearch) => ({
  path: schemeSearchPath,
  params: {
    searchTerm: search.keyword.trim(),
    searchFilter: {
      instrumentCategoryId: search.categories ?? '',
      assetId: search.assets ?? '',
      isActive: true,
      productId: [PRODUCT.mutualFunds],
      mutualFundsPlanType: [1],
      mutualFundsEndType: [1],
      instrumentServiceProviderId: search.houses,
      instrumentStatus: 1,
      serviceProviderStatus: 1,
      instrumentIsNfo: false,
      instrumentRecommendationType: search.recommendations,
      mutualFundsReinvestmentFlag: search.schemeOptions.length
        ? search.schemeOptions
        : schemeOptionsKeys.allKey,
      mutualFundsIsSIPAllowed: true,
      mutualFundsIsPurchaseAllowed: true,
      mutualFundsMinSIPAmount: search.minSipAmount,
    },
    orderBy: {
      instrumentRecommendationType: 'ASC',
      instrumentName: 'ASC',
      mutualFundsReinvestmentFlag: 'DESC',
    },
  },
});

export interface NfoSearch {
  keyword?: string;
  nfoKey?: string;
  amcIds?: number[];
  categories?: number[];
  /** "Z" growth, "Y" reinvestment, "N" payout. */
  schemeOptions?: string[];
  isRecommended?: boolean;
}

/** The query for new fund offers: those that are open now, or upcoming ones. */
export const offersQuery = ({
  keyword = '',
  nfoKey,
  amcIds,
  categories,
  schemeOptions,
  isRecommended,
}: NfoSearch) => ({
  path: schemeSearchPath,
  params: {
    searchTerm: keyword.trim(),
    searchFilter: {
      instrumentIsNfo: true,
      serviceProviderStatus: 1,
      mutualFundsPlanType: [1],
      instrumentStatus: 1,
      mutualFundsEndType: [1],
      mutualFundsReinvestmentFlag: schemeOptions,
      instrumentServiceProviderId: amcIds,
      instrumentCategoryId: categories,
      instrumentRecommendationType: isRecommended ? [1] : undefined,
    },
    orderBy: {
      instrumentRecommendationType: 'ASC',
      mutualFundsIssueCloseDate: 'ASC',
      instrumentName: 'ASC',
      mutualFundsReinvestmentFlag: 'DESC',
    },
    isNfo: true,
    isNfoUpcoming: nfoKey === nfoKeys.nfoUpcoming,
  },
});

export async function getNFOData(search: NfoSearch) {
  const { path, params } = offersQuery(search);
  return parseResponse(await customerApi.get(path, { params }), OffersPage);
}
