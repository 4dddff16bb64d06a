import { renderHook, waitFor } from '@testing-library/react-native';
import { Api } from '#/core/http/Api';
import { QueryProvider } from '#/core/query/QueryProvider';
import { queryClient } from '#/core/query/queryClient';
import { useStore } from '#/core/store';
import { fetchUnclassifiedGoal } from './api';
import { useFetchUnclassifiedGoal, useGoalsList } from './queries';

jest.mock('#/core/navigation/navigation', () => ({
  ...jest.requireActual('#/core/navigation/navigation'),
  useOnNavigationFocus: jest.fn(),
}));

test.each([
  ['isn’t requested again', { id: 9 }, 0],
  ['is requested until it exists', {}, 1],
])('the collection of holdings without a goal %s', async (_, data, calls) => {
  const get = jest.spyOn(Api, 'get').mockResolvedValue({ status: 200, data });
  const { result } = await renderHook(() => useFetchUnclassifiedGoal(5001), { wrapper: QueryProvider });
  await waitFor(() => expect(result.current.UnclassifiedGoalData).toEqual(data));
  get.mockClear();
  expect(await fetchUnclassifiedGoal(5001)).toEqual(data);
  expect(get).toHaveBeenCalledTimes(calls);
  queryClient.clear();
});

test('a failed load isn’t an empty list, and is retried until it works', async () => {
  queryClient.setDefaultOptions({ queries: { retryDelay: 0 } });
  useStore.setState({ user: { id: 101, primaryAccounts: [{ id: 5001 }] } });
  const rows = [{ goalId: 7, goalName: 'Sedan', goalType: 2, totalCurrentValue: 5 }];
  const byGrouping = [0, 1, 2].map(index => ({ data: index === 2 ? rows : [], total: 1 }));
  let isDown = true;
  jest.spyOn(Api, 'get').mockImplementation(async path => {
    if (path.includes('getGoalRebalancingAlerts')) return { status: 500 };
    if (path.includes('fetchGoalsForAccount'))
      return { status: 200, data: [{ id: 7, type: 2, targetAmount: 9 }] };
    return isDown ? { message: 'failed' } : { status: 200, data: { calculatedHoldings: byGrouping } };
  });

  const { result } = await renderHook(() => useGoalsList(), { wrapper: QueryProvider });
  await waitFor(() => expect(result.current.isError).toBe(true));
  isDown = false;
  await waitFor(() => expect(result.current.sortedGoalsData).toHaveLength(1), { timeout: 3000 });
  expect(result.current).toMatchObject({
    isError: false,
    // Without the alerts, nobody knows whether it is on track.
    sortedGoalsData: [{ name: 'Sedan', isOutlookUnknown: true }],
  });
  queryClient.clear();
});
