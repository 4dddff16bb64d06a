import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';

/** The groupings of one call: the customer's whole value first. */
const groupByConfigurations = [
  ['appUserId'],
  ['productId', 'productName'],
  ['taxAssetId', 'taxAssetName'],
  ['instrumentCategoryId', 'instrumentCategoryName'],
  ['instrumentId', 'instrumentName', 'instrumentFullName'],
  ['goalId', 'goalName'],
  ['serviceProviderAccountId', 'instrumentName', 'instrumentFullName', 'serviceProviderAccountNumber'],
].map(groupBy => ({ groupBy }));

interface AggregatedHoldings {
  calculatedHoldings: { data: { totalCurrentValue?: number }[] }[];
}

/** What the customer's holdings are worth, to choose the first screen by. */
export async function dashboardData(userId: number, accountId: number): Promise<number> {
  const name = API_ENDPOINTS.fetchMultipleAggregatedCurrentHoldings;
  const params = {
    groupByConfigurations: { groupByConfigurations },
    contextFilter: { appUserIds: [userId] },
  };
  const reply = await Api.get<AggregatedHoldings>(`Reporting/AccountAnalytics/${accountId}/${name}`, {
    params,
  });
  return bodyOf(reply).calculatedHoldings[0]?.data[0]?.totalCurrentValue ?? 0;
}
