import { nfoKeys } from '#/core/constants';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { list, number, record } from '#/core/records';
import { FundDetailData, SchemeListItem } from './fundRecord';

const REPORTING = 'Reporting/InstrumentsReporting/';

export const Offers = record({ data: list(SchemeListItem), totalNfo: number });

/** Everything about one scheme: its limits, its days, what it takes orders for. */
export const FundDetailsData = async (instrumentId: number) =>
  bodyOf(await Api.get(`${REPORTING}${instrumentId}/${API_ENDPOINTS.getFundDetails}`), FundDetailData);

export interface NfoSearch {
  keyword?: string;
  nfoKey?: string;
  amcIds?: number[];
  /** "Z" growth, "Y" reinvestment, "N" payout. */
  schemeOptions?: string[];
  isRecommended?: boolean;
}

/** What the new fund offers are read by that match a search: those that are open now, or those to come. */
export const offersQuery = ({ keyword = '', nfoKey, amcIds, schemeOptions, isRecommended }: NfoSearch) => ({
  path: REPORTING + API_ENDPOINTS.searchForReporting,
  params: {
    searchTerm: keyword,
    searchFilter: {
      instrumentIsNfo: true,
      serviceProviderStatus: 1,
      mutualFundsPlanType: [1],
      instrumentStatus: 1,
      mutualFundsEndType: [1],
      mutualFundsReinvestmentFlag: schemeOptions,
      instrumentServiceProviderId: amcIds,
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
  return bodyOf(await Api.get(path, { params }), Offers);
}
