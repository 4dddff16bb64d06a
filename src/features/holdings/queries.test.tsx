import { act, renderHook, waitFor } from '@testing-library/react-native';
import { QueryProvider } from '#/core/query/QueryProvider';
import { callsTo, signIn } from '#/testing/phone';
import { useProductHoldingData } from './queries';

test('funds are loaded in pages of ten', async () => {
  await signIn('BIG');
  const { result } = await renderHook(() => useProductHoldingData({}), { wrapper: QueryProvider });
  await waitFor(() => expect(result.current.rows).toHaveLength(10));
  await act(result.current.fetchMoreData);
  await waitFor(() => expect(result.current.rows).toHaveLength(20));
  expect(new Set(result.current.rows?.map(({ instrumentId }) => instrumentId)).size).toBe(20);
  expect(callsTo('fetchMultipleAggregatedCurrentHoldings').at(-1)?.query).toContain('offset=10');
});
