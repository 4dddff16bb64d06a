import { useEffect, useState } from 'react';
import type { FlatListProps } from 'react-native';
import { after } from '#/core/clock';
import { dismissKeyboardOnScroll } from '#/platform/keyboard';
import { FlatList } from '#/platform/lists';
import { ListEnd, type ListEndProps } from './ListEnd';

interface PagedListProps<Row> extends FlatListProps<Row> {
  list: ListEndProps['list'] & { fetchMoreData: () => void; listKey?: string };
}

/**
 * Infinite scroll: a list of `usePagedApiQuery` that loads the next page when the last row is near. `refreshing` only
 * shows if the customer has pulled the list down. On iPhones, the spinner moves all rows, even far from the top.
 */
export const PagedList = <Row,>(props: PagedListProps<Row>) => (
  <Results key={props.list.listKey} {...props} />
);

/** One list. For other results it is a new one, which starts at the top and hasn't been pulled yet. */
function Results<Row>({ list, refreshing, onRefresh, ...props }: PagedListProps<Row>) {
  const [isPulled, setIsPulled] = useState(false);
  // A query reports its reload a moment after the pull. If the spinner waited for that, an iPhone would hide it and show
  // it again, and the rows would jump.
  useEffect(() => {
    if (isPulled && !refreshing) return after(300, () => setIsPulled(false));
  }, [isPulled, refreshing]);
  const pull = () => {
    setIsPulled(true);
    onRefresh?.();
  };
  return (
    <FlatList
      ListFooterComponent={<ListEnd list={list} />}
      onEndReached={list.fetchMoreData}
      onEndReachedThreshold={0.2}
      // Most lists have a search field above, whose keyboard would cover half of the rows.
      {...dismissKeyboardOnScroll}
      {...props}
      refreshing={isPulled}
      onRefresh={onRefresh && pull}
    />
  );
}
