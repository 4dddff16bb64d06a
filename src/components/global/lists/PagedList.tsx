import { FlatList, type FlatListProps } from 'react-native';
import { ListEnd, type ListEndProps } from './ListEnd';

interface PagedListProps<Row> extends FlatListProps<Row> {
  list: ListEndProps['list'] & { fetchMoreData: () => void };
}

/** The rows of a paged query: the next page comes when the last row is near. */
export const PagedList = <Row,>({ list, ...props }: PagedListProps<Row>) => (
  <FlatList
    ListFooterComponent={<ListEnd list={list} />}
    onEndReached={list.fetchMoreData}
    onEndReachedThreshold={0.2}
    // Most stand below a search field: the first touch on a row counts, and a scroll makes room for more of them.
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    {...props}
  />
);
