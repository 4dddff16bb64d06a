import { act, render, screen } from '@testing-library/react-native';
import { PagedList } from './PagedList';

const list = {
  isFetchingNextPage: false,
  isNextPageFailing: false,
  tryAgain: () => {},
  fetchMoreData: () => {},
};
const rows = (refreshing: boolean) => (
  <PagedList
    testID="rows"
    list={list}
    data={['a']}
    renderItem={() => null}
    refreshing={refreshing}
    onRefresh={() => {}}
  />
);

test('a reload only shows if the customer has pulled the list down', async () => {
  const control = () => screen.getByTestId('rows').props.refreshControl.props;
  const { rerender } = await render(rows(true));
  expect(control().refreshing).toBe(false);
  await act(() => control().onRefresh());
  expect(control().refreshing).toBe(true);
  await rerender(rows(false));
  await rerender(rows(true));
  expect(control().refreshing).toBe(false);
});
