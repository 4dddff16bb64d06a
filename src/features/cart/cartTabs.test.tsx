import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { addToCart } from '#/bank/cart/api';
import { advanceClock } from '#/core/clock';
import { flowGoalPlanning } from '#/core/constants';
import { navigate } from '#/core/navigation/navigation';
import {
  answerWhileAway,
  callsTo,
  currentRoute,
  fault,
  hold,
  insertRouteBelow,
  open,
  pressLast as press,
  pressBack,
  signIn,
  waitForScreen,
} from '#/testing/phone';
import { seededCustomer } from '../../../sandbox/bank';
import { cartOf, changeCart, putIntoCart } from '../../../sandbox/records/cart';
import { portfolioOf } from '../../../sandbox/records/portfolio';

const full = () => seededCustomer('FULL');

test('a cart that was empty a moment ago is reloaded before the page decides to leave', async () => {
  await signIn('FULL');
  await open('diy_journey', { screen: 'nfo_tabs' });
  const goalId = portfolioOf(full().id).goals[0].id;
  const params = { goalItemId: goalId };
  const openCart = () => act(() => navigate('diy_journey', { screen: 'investment', params }));
  await openCart();
  await waitForScreen('filter');
  const { id, uniqueId } = cartOf(full());
  const codes = { modeOfTransaction: 1, transactionSubType: 1, transactionTypeId: 1 };
  const cartItems = [{ instrumentId: 1001, goalId, ...codes, totalAmount: 5000 }];
  await addToCart(id, full().accountId!, { cartUniqueId: uniqueId, cartItems });
  await openCart();
  expect(await screen.findByText('1 Lump sum to Buy')).toBeOnTheScreen();
  expect(currentRoute().name).toBe('investment');
});

test('a cart with only sales opens on their tab', async () => {
  await signIn('FULL');
  const [sale] = putIntoCart(full(), [{ fund: 'Northstar Bluechip', amount: 5000 }]);
  Object.assign(sale, { isRebalancingItem: true, transactionTypeId: 3 });
  const params = { goalId: sale.goalId, rebalancing: true };
  await open('diy_journey', { screen: 'investment', params });
  expect(await screen.findByText('1 Lump sum to Sell')).toBeOnTheScreen();
});

test('a sale that was never confirmed isn’t offered with a rebalancing, even if the call that identifies it fails', async () => {
  await signIn('FULL');
  const sales = putIntoCart(full(), [
    { fund: 'Northstar Bluechip', amount: 5000 },
    { fund: 'Harbour Liquid', amount: 10_000 },
  ]);
  for (const sale of sales) sale.transactionTypeId = 3;
  sales[0].isRebalancingItem = true;
  fault('fetchCartByAccountId', 500);
  const params = { goalId: sales[0].goalId, rebalancing: true };
  await open('diy_journey', { screen: 'investment', params });
  const tryAgain = await screen.findByText('Try Again');
  expect(screen.queryByText(/to Sell/)).toBeNull();
  await userEvent.press(tryAgain);
  expect(await screen.findByText('1 Lump sum to Sell')).toBeOnTheScreen();
  expect(screen.getByText(/Northstar Bluechip/)).toBeOnTheScreen();
});

test('a sale that was added since the last visit isn’t offered until the app knows whether it belongs to the rebalancing', async () => {
  await signIn('FULL');
  const [own] = putIntoCart(full(), [{ fund: 'Northstar Bluechip', amount: 5000 }]);
  Object.assign(own, { isRebalancingItem: true, transactionTypeId: 3 });
  const params = { goalId: own.goalId, rebalancing: true };
  await open('diy_journey', { screen: 'investment', params });
  await screen.findByText('1 Lump sum to Sell');
  changeCart(full(), [own, { ...own, id: 77, isRebalancingItem: false }]);
  const answer = hold('fetchCartByAccountId');
  await open('diy_journey', { screen: 'investment', params });
  await waitFor(() => expect(callsTo('fetchCartByAccountId')).toHaveLength(4));
  await act(async () => advanceClock(1000));
  expect(screen.queryByText(/to Sell/)).toBeNull();
  answer();
  expect(await screen.findByText('1 Lump sum to Sell')).toBeOnTheScreen();
});

test('the cart shows its orders until the bank has really deleted them', async () => {
  await signIn('FULL');
  const items = putIntoCart(full(), [
    { fund: 'Northstar Bluechip', amount: 5000 },
    { fund: 'Harbour Liquid', amount: 10_000 },
  ]);
  for (const item of items) item.isRebalancingItem = true;
  const goal = { newGoalData: { id: items[0].goalId }, rebalancing: true };
  const params = { ...goal, flowName: flowGoalPlanning, deleteFund: true };
  await open('diy_journey', { screen: 'investment', params });
  // Without SIPs, the other tab opens first.
  expect(await screen.findByText('2 Lump sum to Buy')).toBeOnTheScreen();
  await act(() => advanceClock(300));
  fault('removeCartItems', 500);
  await press('Delete All');
  expect(await screen.findByText('Please try after sometime')).toBeOnTheScreen();
  expect(screen.getByText('2 Lump sum to Buy')).toBeOnTheScreen();
  await press('Delete All');
  await waitFor(() => expect(cartOf(full()).cartItems).toEqual([]));
  expect(callsTo('removeCartItems')).toHaveLength(2);
});

test('a cart that was emptied while the customer followed a link closes when they are back', async () => {
  await signIn('FULL');
  const [item] = putIntoCart(full(), [{ fund: 'Northstar Bluechip', amount: 5000 }]);
  item.isRebalancingItem = true;
  await open('diy_journey', { screen: 'nfo_tabs' });
  const params = { goalId: item.goalId, rebalancing: true, deleteFund: true };
  await act(() => navigate('diy_journey', { screen: 'investment', params }));
  await screen.findByText('1 Lump sum to Buy');
  await act(() => advanceClock(300));
  await answerWhileAway('removeFromCart', () => press('Delete All'));
  await waitForScreen('nfo_tabs');
});

test('Back leads from a scheme’s page to the review, even if a link had led there from another scheme’s', async () => {
  await signIn('FULL');
  const [item] = putIntoCart(full(), [{ fund: 'Harbour Liquid', amount: 10_000 }]);
  item.isRebalancingItem = true;
  const params = { goalId: item.goalId, rebalancing: true };
  await open('diy_journey', { screen: 'investment', params });
  await insertRouteBelow('fund_details');
  await userEvent.press(await screen.findByRole('link', { name: /Harbour Liquid/ }));
  await waitForScreen('fund_details');
  await pressBack();
  await waitForScreen('investment');
});

test('a customer who orders from the tab of the lump sums is told that a SIP missed the cut-off time', async () => {
  await signIn('BIG');
  const [{ goalId }] = putIntoCart(seededCustomer('BIG'), [
    // Its fund house always closes before the first try.
    { fund: 'Godavari Flexi Cap', amount: 5000, day: 5 },
    { fund: 'Harbour Liquid', amount: 10_000 },
  ]);
  await open('diy_journey', { screen: 'investment', params: { goalId, rebalancing: true } });
  await userEvent.press(await screen.findByRole('tab', { name: /Lump sum/ }));
  await userEvent.press(screen.getByRole('checkbox', { name: /Terms and Conditions/ }));
  await press('Accept');
  await press('Invest Now');
  await userEvent.type(await screen.findByLabelText('OTP'), '123456');
  await press('Verify');
  const notice = await screen.findByText(/You have crossed cutoff time for 1 scheme/);
  expect(screen.getByRole('tab', { name: /SIP/ })).toBeSelected();
  const { announceForAccessibilityWithOptions } = AccessibilityInfo;
  await waitFor(() =>
    expect(announceForAccessibilityWithOptions).toHaveBeenCalledWith(notice.props.children, { queue: true }),
  );
});
