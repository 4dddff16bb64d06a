import { useState } from 'react';
import { withTimeout } from '#/core/clock';
import { useToday } from '#/core/dates/useToday';
import { useOnChange } from '#/core/hooks/useOnChange';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { apiQueryKey, useApiQuery } from '#/core/query/query';
import { queryClient } from '#/core/query/queryClient';
import type { AccountId } from '#/core/user/account';
import {
  aggregatedHoldings,
  contextFilterOf,
  DASHBOARD_GROUPINGS,
  groupedBy,
  MUTUAL_FUNDS,
  reportingPath,
  type UserId,
} from './api';
import {
  AggregatedHoldingsResponse,
  BankBalanceData,
  DashboardTmv,
  DashboardTopLevelData,
  FamilyTotal,
  type HoldingField,
  UnderlyingHoldingAnalytics,
} from './types';

/** The cache keys by which journeys invalidate these replies after a change. */
export const REPORTING_KEYS = {
  totals: (userId: UserId, accountId: AccountId) => `fetchDashboardTmv/${userId}/${accountId}`,
  mutualFunds: 'Reporting/AccountAnalytics',
  allProducts: 'Reporting/AccountAnalytics/Tabs',
  analytics: 'UnderlyingHolding/Analytics',
  topLevel: 'FetchDashboardTopLevel',
  plans: 'Reporting/AccountAnalytics/fetchSystematicMethods',
  bankBalance: (accountId: AccountId) =>
    `UserManagement/Account/${accountId}/${API_ENDPOINTS.fetchBankBalance}`,
  family: (accountId: AccountId, groupBy: HoldingField[] = []) =>
    `${reportingPath(accountId, 'fetchFamilyDashboardHoldings')}/${groupBy.join()}`,
} as const;

type Grouping = keyof typeof DASHBOARD_GROUPINGS;

/** The rows of one of the dashboard's groupings. Empty while there is no reply. */
export const rowsBy = (grouping: Grouping, reply?: AggregatedHoldingsResponse) =>
  reply?.calculatedHoldings?.[Object.keys(DASHBOARD_GROUPINGS).indexOf(grouping)]?.data ?? [];

/** The reply for a customer without an account. */
const NO_HOLDINGS: AggregatedHoldingsResponse = { calculatedHoldings: [] };

const STALE_AFTER = 5 * 60_000;

/**
 * The totals in the dashboard's header. Without `fetchNow`, they only show once other code has loaded them, and are
 * reloaded when they are old.
 */
export function useDashboardTmv(userId: UserId, accountId: AccountId, fetchNow = false) {
  const query = {
    key: REPORTING_KEYS.totals(userId, accountId),
    path: reportingPath(accountId, 'fetchDashboardTmv'),
    params: { contextFilter: contextFilterOf(userId) },
  };
  const { data: dashboardTmv, ...status } = useApiQuery(
    {
      ...query,
      enabled: () => fetchNow || queryClient.getQueryData(apiQueryKey(query)) !== undefined,
      staleTime: fetchNow ? undefined : STALE_AFTER,
      withoutAccount: { data: {} },
    },
    DashboardTmv,
  );
  return { dashboardTmv, ...status };
}

/** The customer's mutual funds, or those of one goal, in all groupings of the dashboard. */
export function useAggregatedHolding(userId: UserId, accountId: AccountId, goalId?: number) {
  const { data: aggregatedData, ...status } = useApiQuery(
    {
      key: REPORTING_KEYS.mutualFunds,
      ...aggregatedHoldings(accountId, userId, { goalId, searchFilter: MUTUAL_FUNDS }),
      withoutAccount: NO_HOLDINGS,
    },
    AggregatedHoldingsResponse,
  );
  return { aggregatedData, ...status };
}

const allProducts = (userId: UserId, accountId: AccountId) => ({
  key: REPORTING_KEYS.allProducts,
  ...aggregatedHoldings(accountId, userId, {}, [DASHBOARD_GROUPINGS.user, DASHBOARD_GROUPINGS.product]),
});

/** The value of the customer's holdings, which determines the first screen. The dashboard then uses the same reply. */
export async function dashboardData(userId: number, accountId: AccountId): Promise<number> {
  const query = allProducts(userId, accountId);
  const answer = await withTimeout(customerApi.get(query.path, { params: query.params }));
  const reply = parseResponse(answer, AggregatedHoldingsResponse);
  queryClient.setQueryData(apiQueryKey(query), reply);
  return rowsBy('user', reply)[0]?.totalCurrentValue ?? 0;
}

/** Everything that the customer holds, by product. */
export function useAggregatedTab(userId: UserId, accountId: AccountId) {
  const { data: marketAggregratedValue, ...status } = useApiQuery(
    {
      ...allProducts(userId, accountId),
      withoutAccount: NO_HOLDINGS,
    },
    AggregatedHoldingsResponse,
  );
  return { marketAggregratedValue, ...status };
}

/** A goal's mutual funds. Without a goal, nothing is requested. */
export function useGoalProductHolding(
  accountId: AccountId,
  userId: UserId,
  searchFilter: object,
  goalId?: number | null,
) {
  const filter = { goalId: goalId ?? undefined, searchFilter: { ...searchFilter, ...MUTUAL_FUNDS } };
  const { data: productHoldingData, ...status } = useApiQuery(
    {
      key: `FetchMultipleProduct/ProductHolding/${goalId}`,
      ...aggregatedHoldings(accountId, userId, filter, [
        ['instrumentId', 'instrumentName', 'instrumentFullName'],
      ]),
      enabled: typeof goalId === 'number',
      withoutAccount: NO_HOLDINGS,
    },
    AggregatedHoldingsResponse,
  );
  return { productHoldingData, ...status };
}

/** The underlying holdings of the customer's mutual funds: of all of them, or of those for one goal. */
export function useUnderlyingHoldingAnalytics(userId: UserId, accountId: AccountId, goalId?: number) {
  const { data: holdingAnalyticsData, ...status } = useApiQuery(
    {
      key: goalId ? `${REPORTING_KEYS.analytics}/${goalId}` : REPORTING_KEYS.analytics,
      path: reportingPath(accountId, 'fetchUnderlyingHoldingingAnalytics'),
      params: goalId
        ? { goalId, contextFilter: contextFilterOf(userId), searchFilter: MUTUAL_FUNDS }
        : { contextFilter: contextFilterOf(userId) },
      withoutAccount: { overAllAggregateExposure: [] },
    },
    UnderlyingHoldingAnalytics,
  );
  return { holdingAnalyticsData, ...status };
}

/** The customer's plans by day, and the orders under way. Unless `enabled`, they are only read by `refetch`. */
export function useDashboardTopLevel(userId: UserId, accountId: AccountId, enabled = false) {
  const today = useToday();
  const [firstDay] = useState(today);
  const { data: dashboardTopLevelData, ...status } = useApiQuery(
    {
      key: REPORTING_KEYS.topLevel,
      path: reportingPath(accountId, 'fetchDashboardTopLevelData'),
      params: { contextFilter: contextFilterOf(userId) },
      enabled,
      withoutAccount: { systematicData: {} },
    },
    DashboardTopLevelData,
  );
  // Otherwise last month's instalments could count as this month's on a screen that is open at midnight.
  useOnChange(today, () => {
    if (today !== firstDay) status.refetch({ cancelRefetch: false });
  });
  return { dashboardTopLevelData, ...status };
}

export function useFetchBankBalance(accountId: AccountId) {
  const { data: fetchBankBalanceData, ...status } = useApiQuery(
    {
      path: REPORTING_KEYS.bankBalance(accountId),
      withoutAccount: {},
    },
    BankBalanceData,
  );
  return { fetchBankBalanceData, ...status };
}

/** The holdings of the whole family. Without a grouping, the one row of the reply is its total. */
export function useGetFamilyDashboardHoldings(
  userId: UserId,
  accountId: AccountId,
  groupBy: HoldingField[] = [],
) {
  const { data: familyHoldingsData, ...status } = useApiQuery(
    {
      key: REPORTING_KEYS.family(accountId, groupBy),
      path: reportingPath(accountId, 'fetchFamilyDashboardHoldings'),
      params: { groupByConfigurations: groupedBy([groupBy]), contextFilter: contextFilterOf(userId) },
      withoutAccount: NO_HOLDINGS,
    },
    groupBy.length ? AggregatedHoldingsResponse : FamilyTotal,
  );
  return { familyHoldingsData, ...status };
}
