import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openPassbook } from '#/testing/passbook';
import { callsTo, endFaults, fault } from '#/testing/phone';
import { seededCustomer } from '../../../sandbox/bank';
import { passbookOf } from '../../../sandbox/records/passbook';
import { Screens } from '../navigation/Screens';
import { TestID } from '../settings/testIds';
import { Urls } from '../settings/urls';
import { getAllAccountSummaryData } from '../store/home';
import { dispatch } from '../store/state';
import { store } from '../store/store';

const chart = '+1 more categories';

test('a category shows its own transactions under the same chart; a new period starts with all categories', async () => {
  await openPassbook('FULL', Screens.SPEND_ANALYSER_TABS);
  expect(await screen.findByText(chart)).toBeOnTheScreen();
  // Read out alone, a percentage would seem to belong to the category before it.
  expect(screen.getByLabelText(/^Travel [\d.]+%$/)).toBeOnTheScreen();
  const categories = () =>
    callsTo(Urls.getTxnCategoryData).map(({ body }) => (body as { categoryType: string }).categoryType);
  await fireEvent.press(screen.getByTestId('isSelected_Travel_false'));
  expect(screen.getByText(chart)).toBeOnTheScreen();
  await waitFor(() => expect(categories()).toEqual(['ALL', 'Travel']));
  await fireEvent.press(screen.getAllByText('This Month')[0]);
  await fireEvent.press(await screen.findByText('Last Month'));
  await waitFor(() => expect(categories()).toEqual(['ALL', 'Travel', 'ALL']));
});

test('pressing the chosen category again doesn’t reload its transactions', async () => {
  await openPassbook('FULL', Screens.SPEND_ANALYSER_TABS);
  await screen.findByText(chart);
  const before = callsTo(Urls.getTxnCategoryData).length;
  await fireEvent.press(screen.getAllByTestId('isSelected_All_true')[0]);
  expect(callsTo(Urls.getTxnCategoryData)).toHaveLength(before);
});

test('pulling a list down reloads it from its first page', async () => {
  await openPassbook('FULL', Screens.SPEND_ANALYSER_TABS);
  await screen.findByText(chart);
  const list = () => store.getState().spendAnalyser.splitTransactions;
  const before = list();
  const [view] = screen.getAllByTestId(TestID.spendsContainerTransactionsList);
  await act(() => view.props.refreshControl.props.onRefresh());
  await waitFor(() => expect(list().status.requestId).not.toBe(before.status.requestId));
  await waitFor(() => expect(list().status.success).toBe(true));
  expect(list()).toMatchObject({ rows: before.rows, pageNumber: 0 });
});

test('a list of spends that failed to load says so, and can be retried', async () => {
  fault(Urls.getTxnCategoryData, 500);
  await openPassbook('FULL', Screens.SPEND_ANALYSER_TABS);
  await fireEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText(chart)).toBeOnTheScreen();
});

test('a portfolio in which a chart failed to load can be retried', async () => {
  await openPassbook('FULL', Screens.HOME);
  fault(Urls.portfolioTrend, 500, { times: 9 });
  await fireEvent.press(await screen.findByText('All your Stocks and ETFs at one place!'));
  const retry = await screen.findByText('Retry');
  endFaults();
  await fireEvent.press(retry);
  expect(await screen.findByText(/^Sector Allocation \(\d+\)$/)).toBeOnTheScreen();
  const [links] = callsTo(Urls.marketCap).map(
    ({ body }) => (body as { linkRefNumbers: string[] }).linkRefNumbers,
  );
  expect(links.length).toBe(new Set(links).size);
});

test('a chart stays with the chosen account when the accounts come in another order', async () => {
  await openPassbook('FULL', Screens.PORTFOLIO_ANALYSER);
  await fireEvent.press((await screen.findAllByText('All Demats'))[0]);
  await fireEvent.press(await screen.findByText('******9087'));
  const marketCaps = callsTo(Urls.marketCap).length;
  passbookOf(seededCustomer('FULL')).accounts.reverse();
  await act(() => dispatch(getAllAccountSummaryData()));
  expect(await screen.findByText('******9087')).toBeOnTheScreen();
  expect(callsTo(Urls.marketCap)).toHaveLength(marketCaps);
});
