import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { useOnChange } from '#/core/hooks/useOnChange';
import { currentVisit } from '../../session/visit';
import { useAppDispatch } from '../../store/hooks';
import { loadedEmptyList, type PagedList } from '../../store/pagedList';
import type { RootState } from '../../store/state';
import type { Pages } from './usePagination';

interface Source<Query> {
  request: (
    query: Query & { pageNumber: number },
  ) => ThunkAction<unknown, RootState, undefined, UnknownAction>;
  query: Query;
  /** Whether the data of each account is late. Without any accounts, nothing is loaded. */
  late: (boolean | undefined)[];
  reset: () => UnknownAction;
}

/** The accounts may come in another order. Then the list is still the same. */
const inAnyOrder = (_key: string, value: unknown) => (Array.isArray(value) ? [...value].sort() : value);

/**
 * Loads a paginated list, and loads it again when its query changes or late data has arrived. Returns the properties
 * that components for lists need.
 */
export function useLoadedList<Row, Query extends object>(
  list: PagedList<Row>,
  { request, query, late, reset }: Source<Query>,
): Pages<Row> {
  const dispatch = useAppDispatch();
  const isLoadable = late.length > 0;
  const loadPageAfter = (pageNumber: number) => {
    // When the customer signs out, the list may still be open, but its accounts are cleared.
    if (isLoadable && currentVisit()) dispatch(request({ ...query, pageNumber }));
  };
  const onRefresh = () => {
    dispatch(reset());
    loadPageAfter(-1);
  };
  useOnChange(JSON.stringify({ query, late }, inAnyOrder), () => {
    onRefresh();
    return () => void dispatch(reset());
  });
  const onNextPage = () => loadPageAfter(list.pageNumber);
  return { list: isLoadable ? list : loadedEmptyList(), onRefresh, onNextPage };
}
