import { renderHook, waitFor } from '@testing-library/react-native';
import { Api } from '#/core/http/Api';
import { QueryProvider } from '#/core/query/QueryProvider';
import { queryClient } from '#/core/query/queryClient';
import { REPORTING_KEYS, rowsBy, useDashboardTmv, useGetFamilyDashboardHoldings } from './queries';
import { AggregatedHoldingsResponse, DashboardTmv, FamilyTotal } from './types';

const totals = (totalTMV: number) => ({ status: 200, data: { data: { totalTMV } } });

const ago = (minutes: number) => ({ updatedAt: Date.now() - minutes * 60_000 });

beforeEach(() => queryClient.clear());
afterAll(() => queryClient.clear());

test.each([
  ['nothing is there', undefined, undefined, 0],
  ['the totals are 4 minutes old', 4, 1, 0],
  ['the totals are 5 minutes old', 5, 2, 1],
])('a screen that only follows the totals reloads them if they are old: %s', async (_, age, shown, calls) => {
  const get = jest.spyOn(Api, 'get').mockReset().mockResolvedValue(totals(1));
  const header = await renderHook(() => useDashboardTmv(101, 5001, true), { wrapper: QueryProvider });
  await waitFor(() => expect(header.result.current.dashboardTmv).toEqual(totals(1).data));
  await header.unmount();
  const [{ queryKey }] = queryClient.getQueryCache().getAll();
  if (age === undefined) queryClient.clear();
  else queryClient.setQueryData(queryKey, totals(1).data, ago(age));

  get.mockClear().mockResolvedValue(totals(2));
  const { result } = await renderHook(() => useDashboardTmv(101, 5001), { wrapper: QueryProvider });
  await waitFor(() => expect(result.current.dashboardTmv?.data?.totalTMV).toBe(shown));
  expect(get).toHaveBeenCalledTimes(calls);
});

test('the family total is requested as one grouping without fields', async () => {
  const get = jest
    .spyOn(Api, 'get')
    .mockReset()
    .mockResolvedValue({ status: 200, data: { calculatedHoldings: [] } });
  const { result } = await renderHook(() => useGetFamilyDashboardHoldings(101, 5001), {
    wrapper: QueryProvider,
  });
  await waitFor(() => expect(result.current.familyHoldingsData).toBeDefined());
  expect(get).toHaveBeenCalledWith('Reporting/AccountAnalytics/5001/fetchFamilyDashboardHoldings', {
    params: {
      groupByConfigurations: { groupByConfigurations: [{ groupBy: [] }] },
      contextFilter: { appUserIds: [101] },
    },
  });
  await queryClient.resetQueries({ queryKey: [REPORTING_KEYS.family(5001)] });
  expect(get).toHaveBeenCalledTimes(2);
});

test('a customer without holdings may get nulls as totals, or empty results; a row of nulls in a list is rejected', () => {
  expect(AggregatedHoldingsResponse({ calculatedHoldings: [{}] })).toEqual({
    calculatedHoldings: [{ data: [], total: 0 }],
  });
  const calculatedHoldings = [{ data: [{ totalCurrentValue: null, xirr: null }], total: 1 }];
  expect(FamilyTotal({ calculatedHoldings })).toEqual({ calculatedHoldings: [{ data: [{}], total: 1 }] });
  expect(AggregatedHoldingsResponse({ calculatedHoldings })).toBeUndefined();
  expect(DashboardTmv({ data: { totalTMV: null } })).toEqual({ data: { totalTMV: null } });
});

test('rows are found by their grouping, and a reply that lacks it has none', () => {
  const calculatedHoldings = [0, 1, 2].map(goalId => ({ data: [{ goalId }], total: 1 }));
  expect(rowsBy('goal', { calculatedHoldings })).toEqual([{ goalId: 2 }]);
  expect(rowsBy('goal', { calculatedHoldings: calculatedHoldings.slice(0, 2) })).toEqual([]);
});
