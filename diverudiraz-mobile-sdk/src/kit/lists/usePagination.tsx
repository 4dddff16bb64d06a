import type { ReactElement } from 'react';
import { RefreshControl } from 'react-native';
import { useSdkTheme } from '#/components/packages/theme';
import { useTranslations } from '../../store/hooks';
import type { PagedList } from '../../store/pagedList';
import { Message } from '../notices/Message';
import { ListFooter } from './ListFooter';

export interface Pages<Row> {
  list: PagedList<Row>;
  /** Reloads the list from its first page. */
  onRefresh: () => void;
  /** Loads the page after the last one that arrived. */
  onNextPage: () => void;
}

interface Placeholders {
  /** Shown until the first page has loaded. */
  shimmer: ReactElement;
  /** Shown if the list has loaded and is empty. */
  empty: ReactElement;
}

/** Pagination: the properties of a list that loads its next page by itself, and shows loading, failure and the end. */
export function usePagination<Row>(
  { list, onRefresh, onNextPage }: Pages<Row>,
  { shimmer, empty }: Placeholders,
) {
  const { retry } = useTranslations();
  const { SHADES } = useSdkTheme().theme.colors;
  const { rows, hasNext, pageNumber, status } = list;
  const emptyState = () => {
    if (status.error)
      return (
        <Message
          // Below the list's header, a picture would push the button out of sight.
          image={null}
          buttonLabel={retry}
          onPress={onRefresh}
        />
      );
    return pageNumber < 0 || status.loading ? shimmer : empty;
  };
  return {
    showsVerticalScrollIndicator: false,
    // The list's header starts dark, like this background, so no light gap appears when the list is pulled down.
    contentContainerStyle: { flexGrow: 1, backgroundColor: SHADES.DEFAULT },
    refreshControl: <RefreshControl refreshing={false} onRefresh={onRefresh} tintColor={SHADES.WHITE_00} />,
    onEndReachedThreshold: 0.01,
    onEndReached: () => {
      if (pageNumber >= 0 && hasNext && !status.loading && !status.error) onNextPage();
    },
    ListEmptyComponent: emptyState(),
    ListFooterComponent: rows.length ? (
      <ListFooter hasNext={hasNext} hasFailed={status.error && !status.loading} onRetry={onNextPage} />
    ) : undefined,
  };
}
