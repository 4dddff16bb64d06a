import { act, renderHook, waitFor } from '@testing-library/react-native';
import { advanceClock, sleep } from '../clock';
import { Api } from '../http/Api';
import { number, object, string } from '../schema';
import { accountIdNotFound } from '../user/account';
import { userPath } from '../user/userPath';
import { pageSchema, usePagedApiQuery } from './pagedQuery';
import { QueryProvider } from './QueryProvider';
import { queryClient, reloadOutdated } from './queryClient';

const LIMIT = 10;

type Params = { offset: number; name?: string };

/** A list with this many rows, numbered from 1. The offsets for which `fails` returns true get a 500. */
function bankWith(total: number, fails = (_offset: number) => false) {
  return jest.spyOn(Api, 'get').mockImplementation(async (_path, config) => {
    const { offset, name = '' } = config!.params as Params;
    if (fails(offset)) return { message: 'Request failed', response: { status: 500 } };
    const left = Math.max(Math.min(total - offset, LIMIT), 0);
    const data = Array.from({ length: left }, (_, i) => `${name}${offset + i + 1}`);
    return { status: 200, data: { data, total } };
  });
}

/** Makes the bank answer the next call only when the returned function is called. */
function holdAnswer(get: ReturnType<typeof bankWith>, data: string[]) {
  let answer = () => {};
  const answered = new Promise<void>(resolve => {
    answer = resolve;
  });
  get.mockImplementationOnce(async () => {
    await answered;
    return { status: 200, data: { data, total: 15 } };
  });
  return answer;
}

const offsetsOf = (get: ReturnType<typeof bankWith>) =>
  get.mock.calls.map(([, call]) => (call!.params as Params).offset);

const open = (path = 'orders', initialProps = { name: '' }) =>
  renderHook((params: object) => usePagedApiQuery({ path, params, limit: LIMIT }, pageSchema(string)), {
    wrapper: QueryProvider,
    initialProps,
  });

beforeEach(() => {
  jest.restoreAllMocks();
  queryClient.clear();
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retryDelay: 0 } });
});
afterAll(() => queryClient.clear());

test.each([
  [0, [0]],
  [10, [0]],
  [11, [0, 10]],
  [25, [0, 10, 20]],
])(
  '%d rows are loaded in pages at the offsets %j, however often the end is reached',
  async (total, offsets) => {
    const get = bankWith(total);
    const { result } = await open();
    await waitFor(() => expect(result.current.rows).toBeDefined());
    for (let i = 0; i < 4; i++) {
      await act(async () => {
        await result.current.fetchMoreData();
        // The list is rendered before its end is reached again.
        await sleep(0);
      });
    }
    expect(result.current.rows).toHaveLength(total);
    expect(offsetsOf(get)).toEqual(offsets);
  },
);

test.each([
  ['', true],
  [{}, true],
  [{ data: null, total: null }, true],
  [{ total: 0 }, true],
  [{ total: 12 }, false],
  [[], false],
])('the reply %j means that there are no rows: %s', async (data, isEmpty) => {
  jest.spyOn(Api, 'get').mockResolvedValue({ status: 200, data });
  const { result } = await open();
  await waitFor(() => expect(result.current.rows ?? result.current.isFailing).toEqual(isEmpty ? [] : true));
});

test('the rows stay when the next page fails, and only that page is retried', async () => {
  bankWith(15, offset => offset > 0);
  const { result } = await open();
  await waitFor(() => expect(result.current.rows).toHaveLength(10));
  await act(result.current.fetchMoreData);
  await waitFor(() => expect(result.current.isFetchingNextPage).toBe(false));
  expect(result.current).toMatchObject({ isNextPageFailing: true, isFailing: false });
  expect(result.current.rows).toHaveLength(10);

  const get = bankWith(15);
  get.mockClear();
  await act(result.current.fetchMoreData);
  expect(get).not.toHaveBeenCalled();
  await act(result.current.tryAgain);
  await waitFor(() => expect(result.current.rows).toHaveLength(15));
  expect(offsetsOf(get)).toEqual([10]);
  expect(result.current.isNextPageFailing).toBe(false);
});

test('a row that a new one has pushed onto the next page is listed once', async () => {
  const get = bankWith(12);
  const { result } = await open();
  await waitFor(() => expect(result.current.rows).toHaveLength(10));
  get.mockResolvedValueOnce({ status: 200, data: { data: ['10', '11', '12'], total: 13 } });
  await act(result.current.fetchMoreData);
  await waitFor(() => expect(result.current.rows?.slice(8)).toEqual(['9', '10', '11', '12']));
});

test('a row without any id is listed even if it equals one on the page before', async () => {
  const data = [{ id: 'A1' }, { number: 7 }, { amount: 500 }, { id: '', amount: 500 }];
  jest.spyOn(Api, 'get').mockResolvedValue({ status: 200, data: { data, total: 8 } });
  const list = { path: 'instalments', limit: 4, idFields: ['id', 'number'] };
  const rows = pageSchema(object({ id: string, number, amount: number }));
  const { result } = await renderHook(() => usePagedApiQuery(list, rows), { wrapper: QueryProvider });
  await waitFor(() => expect(result.current.rows).toEqual(data));
  await act(result.current.fetchMoreData);
  await waitFor(() => expect(result.current.rows).toEqual([...data, ...data.slice(2)]));
});

test('a first page that fails isn’t an empty list', async () => {
  bankWith(5, () => true);
  const { result } = await open();
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current).toMatchObject({ rows: undefined, isFailing: true });
  bankWith(5);
  await act(result.current.tryAgain);
  await waitFor(() => expect(result.current.rows).toHaveLength(5));
});

test('rows stay while they are reloaded; reaching the end meanwhile loads the next page', async () => {
  const get = bankWith(15);
  const { result } = await open();
  await waitFor(() => expect(result.current.rows).toHaveLength(10));
  const answer = holdAnswer(get, ['new']);
  await act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.isRefreshing).toBe(true));
  expect(result.current.rows).toHaveLength(10);
  await act(async () => {
    const loaded = result.current.fetchMoreData();
    answer();
    await loaded;
  });
  await waitFor(() => expect(result.current.rows).toHaveLength(6));
  expect(offsetsOf(get)).toEqual([0, 0, 10]);
});

test('a reload after a change doesn’t interrupt the next page', async () => {
  const get = bankWith(15);
  const { result } = await open('changedOrders');
  await waitFor(() => expect(result.current.rows).toHaveLength(10));
  const answer = holdAnswer(get, ['11']);
  reloadOutdated('changedOrders', () => true);
  await act(async () => {
    const loaded = result.current.fetchMoreData();
    advanceClock(2000);
    answer();
    await loaded;
  });
  await waitFor(() => expect(result.current.rows).toHaveLength(11));
  expect(offsetsOf(get)).toEqual([0, 10]);
});

test('rows that can’t be reloaded stay, and don’t show as refreshing until the retry', async () => {
  const { queries } = queryClient.getDefaultOptions();
  queryClient.setDefaultOptions({ queries: { ...queries, retryDelay: 60_000 } });
  bankWith(5);
  const { result } = await open();
  await waitFor(() => expect(result.current.rows).toHaveLength(5));
  bankWith(5, () => true);
  await act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.isRefreshing).toBe(false));
  expect(result.current.rows).toHaveLength(5);
});

test('a new filter starts at its first page, without the old rows', async () => {
  const get = bankWith(25);
  const { result, rerender } = await open('orders', { name: 'a' });
  await waitFor(() => expect(result.current.rows).toBeDefined());
  await act(result.current.fetchMoreData);

  const answer = holdAnswer(get, ['b1']);
  await rerender({ name: 'b' });
  expect(result.current.rows).toBeUndefined();
  await act(answer);
  await waitFor(() => expect(result.current.rows).toEqual(['b1']));
  expect(offsetsOf(get)).toEqual([0, 10, 0]);
});

test.each([
  ['customer without an account', `Account/${accountIdNotFound}/orders`],
  ['guest', userPath(undefined, 'orders')],
])('a %s has no rows, and the bank isn’t asked', async (_, path) => {
  const get = bankWith(5);
  const { result } = await open(path);
  expect(result.current).toMatchObject({ rows: [], isError: false, hasNextPage: false });
  expect(get).not.toHaveBeenCalled();
});
