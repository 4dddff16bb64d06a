import { renderHook, waitFor } from '@testing-library/react-native';
import { Api } from '#/core/http/Api';
import { QueryProvider } from '#/core/query/QueryProvider';
import { queryClient } from '#/core/query/queryClient';
import { useFetchPDFData } from './queries';

afterEach(() => queryClient.clear());

test.each([
  ['an invalid entry doesn’t affect the others', [null, { id: 2 }], [{ id: 2 }]],
  ['a record instead of the list is a failure', {}, undefined],
  ['without a list, there are no articles', undefined, []],
])('%s', async (_, signedUrls, shown) => {
  jest.spyOn(Api, 'get').mockResolvedValue({ status: 200, data: { signedUrls } });
  const { result } = await renderHook(() => useFetchPDFData(), { wrapper: QueryProvider });
  await waitFor(() => expect(result.current.queryResult.isFailing).toBe(!shown));
  await waitFor(() => expect(result.current.payload?.signedUrls).toEqual(shown));
});
