import { FlatList, type FlatListProps } from 'react-native';
import { dismissKeyboardOnScroll } from '#/platform/keyboard';
import { ListEnd, type ListEndProps } from './ListEnd';

interface PagedListProps<Row> extends FlatListProps<Row> {
  list: ListEndProps['list'] & { fetchMoreData: () => void };
}

/** Infinite scroll: a list of `usePagedApiQuery` that loads the next page when the last row is near. */
export const PagedList = <Row,>({ list, ...props }: PagedListProps<Row>) => (
  <FlatList
    ListFooterComponent={<ListEnd list={list} />}
    onEndReached={list.fetchMoreData}
    onEndReachedThreshold={0.2}
    // Most lists have a search field above. The first tap on a row counts even with the keyboard open, and scrolling
    // closes it.
    keyboardShouldPersistTaps="handled"
    {...dismissKeyboardOnScroll}
    {...props}
  />
);
