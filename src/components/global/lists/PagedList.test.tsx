/*
 * Checks when a paged list shows its refresh spinner and when it is replaced by a new list. The
 * tests call the refresh control's `onRefresh` as a pull would, and rerender with another
 * `refreshing` value to play the part of the query. Moving the clock by 300 ms lets the list's
 * delay run out.
 */
import { act, render, screen } from '@testing-library/react-native';
import { advanceClock } from '#/core/clock';
import { PagedList } from './PagedList';

const list = {
  isFetchingNextPage: false,
  isNextPageFailing: false,
  tryAgain: () => {},
  fetchMoreData: () => {},
};
const rows = (refreshing: boolean, listKey?: string) => (
  <PagedList
    testID="rows"
    list={{ ...list, listKey }}
    data={['a']}
    renderItem={() => null}
    refreshing={refreshing}
    onRefresh={() => {}}
  />
);

/**
 * Read anew on each call, because a rerender replaces the props.
 */
const control = () => screen.getByTestId('rows').props.refreshControl.props;

test('a reload only shows if the customer has pulled the list down', async () => {
  const { rerender } = await render(rows(true));
  expect(control().refreshing).toBe(false);
  await act(() => control().onRefresh());
  expect(control().refreshing).toBe(true);
  // The reload is over, so the pull is forgotten 300 ms later. The next reload is not the
  // customer's, and the spinner stays hidden.
  await rerender(rows(false));
  await act(() => advanceClock(300));
  await rerender(rows(true));
  expect(control().refreshing).toBe(false);
});

test('the spinner shows at once after a pull, but only as long as something is reloaded', async () => {
  const { rerender } = await render(rows(false));
  await act(() => control().onRefresh());
  expect(control().refreshing).toBe(true);
  await rerender(rows(true));
  // The pull started the delay while nothing was reloading yet. The reload has to cancel it, or
  // the spinner would vanish here in the middle of loading.
  await act(() => advanceClock(300));
  expect(control().refreshing).toBe(true);
  await rerender(rows(false));
  await act(() => advanceClock(300));
  expect(control().refreshing).toBe(false);
});

test('other results start at the top, in a list of their own that the customer hasn’t pulled', async () => {
  const { rerender } = await render(rows(false, 'funds'));
  const list = screen.getByTestId('rows');
  await act(() => control().onRefresh());
  await rerender(rows(true, 'funds'));
  expect(screen.getByTestId('rows')).toBe(list);
  await rerender(rows(true, 'debt funds'));
  expect(screen.getByTestId('rows')).not.toBe(list);
  expect(control().refreshing).toBe(false);
});
