import type { ReactElement } from 'react';
import { RefreshControl } from 'react-native';
import { useLook } from '#/components/packages/theme';
import { useTranslations } from '../store/hooks';
import type { PagedList } from '../store/pagedList';
import { ListFooter } from './ListFooter';
import { Message } from './Message';

export interface Pages<Row> {
  list: PagedList<Row>;
  /** Begins anew. */
  onRefresh: () => void;
  /** Asks for the page after the last one that came. */
  onNextPage: () => void;
}

interface Places {
  /** Until the first page has come. */
  shimmer: ReactElement;
  /** When there is really nothing. */
  empty: ReactElement;
}

/** The properties of a list that asks for its next page by itself, and says how it stands. */
export function usePages<Row>({ list, onRefresh, onNextPage }: Pages<Row>, { shimmer, empty }: Places) {
  const { apiErrorTitle, apiErrorDesc, retry } = useTranslations();
  const { NEUTRAL, SHADES } = useLook().theme.colors;
  const { rows, hasNext, pageNumber, status } = list;
  const nothing = () => {
    if (status.error)
      return (
        <Message
          // Under what scrolls above the rows a picture would push the button out of sight.
          image={null}
          title={apiErrorTitle}
          description={apiErrorDesc}
          buttonLabel={retry}
          onPress={onRefresh}
        />
      );
    return pageNumber < 0 || status.loading ? shimmer : empty;
  };
  return {
    style: { backgroundColor: SHADES.DEFAULT },
    showsVerticalScrollIndicator: false,
    contentContainerStyle: { flexGrow: 1 },
    refreshControl: <RefreshControl refreshing={false} onRefresh={onRefresh} tintColor={NEUTRAL[900]} />,
    onEndReachedThreshold: 0.01,
    onEndReached: () => {
      if (pageNumber >= 0 && hasNext && !status.loading && !status.error) onNextPage();
    },
    ListEmptyComponent: nothing(),
    ListFooterComponent: rows.length ? (
      <ListFooter hasNext={hasNext} hasFailed={status.error} onRetry={onNextPage} />
    ) : undefined,
  };
}
