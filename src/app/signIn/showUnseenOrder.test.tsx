import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { restoreOrders, sendOrder, tellOrderOutcome } from '#/bank/cart/orderState';
import { cacheService, localAuthKeys } from '#/core/cache';
import { advanceClock } from '#/core/clock';
import { RefusedError } from '#/core/errors';
import { parseResponse } from '#/core/http/parseResponse';
import { goBack } from '#/core/navigation/navigation';
import { onSignOut, RemoveUserData } from '#/core/session/removal';
import { setSessionState } from '#/core/session/state';
import { deferMessages, showDeferredMessages } from '#/core/session/tellCustomer';
import { useStore } from '#/core/store';
import { placeOrderItem } from '#/features/cart/placeOrderItem';
import { openResult } from '#/features/cart/result/openResult';
import {
  afterRetries,
  currentRoute,
  hold,
  open,
  openApp,
  press,
  show,
  signIn,
  untilHeld,
  waitForScreen,
} from '#/testing/phone';
import { showUnseenOrder } from './showUnseenOrder';

const noAnswer = () => new Promise<never>(() => {});
const refusal = () => Promise.reject(new RefusedError('Not now.'));
/** Some orders are rejected by a regular reply. */
const rejection = async () => false;
/** The bank has refused the token, since the customer has signed in on another phone. */
const refusedToken = async () => parseResponse(undefined);
/** The client drops the answers to a customer who has signed out. */
const droppedAnswer = () => new Promise<void>(resolve => onSignOut(resolve)).then(refusedToken);

const HOUR = 3_600_000;

test.each([
  ['an order without an answer', 'investment', noAnswer, 'FULL', 8, 'otp_confirmation'],
  ['an order whose answer was dropped', 'investment', droppedAnswer, 'FULL', 8, 'otp_confirmation'],
  ['a deposit without an answer', 'deposit', noAnswer, 'FULL', 8, 'deposit'],
  ['a refused order', 'investment', refusal, 'FULL', 0, 'splash'],
  ['a rejected order', 'investment', rejection, 'FULL', 0, 'splash'],
  ['an order with a refused token', 'investment', refusedToken, 'FULL', 0, 'splash'],
  ['an order of the day before', 'investment', noAnswer, 'FULL', 24, 'splash'],
  ['another customer’s order', 'investment', noAnswer, 'BIG', 0, 'splash'],
] as const)(
  'after a restart of the app, %s leads the next session to the right page',
  async (_, kind, send, next, hours, page) => {
    await signIn('FULL');
    sendOrder<unknown>(kind, [], send, Boolean).catch(() => {});
    await act(async () => {});
    await RemoveUserData();
    useStore.setState(useStore.getInitialState(), true);
    await restoreOrders();
    advanceClock(hours * HOUR);
    await signIn(next);
    await show(<Text>The app</Text>);
    await act(showUnseenOrder);
    expect(currentRoute().name).toBe(page);
  },
);

const signInAs = async (customer: 'FULL' | 'BIG') => {
  await RemoveUserData();
  await signIn(customer);
  await show(<Text>The app</Text>);
};

test.each([
  ['somebody else’s', 'BIG'],
  ['their next', 'FULL'],
] as const)(
  'customers are told about an order without an answer, even if %s order has got one',
  async (_, next) => {
    await signInAs('FULL');
    sendOrder('investment', [], noAnswer);
    await act(async () => {});
    if (next !== 'FULL') await signInAs(next);
    const { sent } = await sendOrder('investment', [], async () => true);
    tellOrderOutcome(sent, () => {});
    await act(async () => advanceClock(500));
    await signInAs('FULL');
    await act(showUnseenOrder);
    expect(currentRoute().name).toBe('otp_confirmation');
  },
);

test('an outcome that came while the app was locked stays on screen, even if only the second sign-in succeeds', async () => {
  await signInAs('FULL');
  const { sent } = await sendOrder('investment', [], async () => true);
  setSessionState('locked');
  tellOrderOutcome(sent, () => openResult({ randomString: 'Success' }));
  await signInAs('FULL');
  await act(async () => advanceClock(500));
  await act(showUnseenOrder);
  expect(currentRoute().params).toMatchObject({ params: { randomString: 'Success' } });
});

test('the answer to an order replaces the message that a sign-in has shown in the meantime', async () => {
  await signInAs('FULL');
  const answer = hold('confirmCart', 200, { body: { orderStatus: 'Success' } });
  placeOrderItem({ cart: { id: 1, uniqueId: 'a' }, items: [{ id: 1 }], filter: {} }, {}, () => true);
  await untilHeld('confirmCart');
  await act(showUnseenOrder);
  answer();
  await waitFor(() => expect(currentRoute().params).toMatchObject({ params: { randomString: 'Success' } }));
  await act(async () => goBack());
  expect(currentRoute().name).toBe('splash');
});

test('neither the message about an order nor its answer hides the result of another one', async () => {
  await signInAs('FULL');
  const answer = hold('confirmCart', 200, { body: { orderStatus: 'Success' } });
  placeOrderItem({ cart: { id: 1, uniqueId: 'a' }, items: [{ id: 1 }], filter: {} }, {}, () => true);
  await untilHeld('confirmCart');
  await act(async () => openResult({ randomString: 'Failure' }));
  await act(showUnseenOrder);
  answer();
  await waitFor(() => expect(currentRoute().params).toMatchObject({ params: { randomString: 'Success' } }));
  await act(async () => goBack());
  expect(currentRoute().params).toMatchObject({ params: { randomString: 'Failure' } });
});

test('an answer that comes in the background isn’t replaced by the message of the sign-in', async () => {
  await signInAs('FULL');
  const { sent } = await sendOrder('investment', [], async () => true);
  deferMessages();
  tellOrderOutcome(sent, () => openResult({ randomString: 'Success' }));
  showUnseenOrder();
  await act(showDeferredMessages);
  expect(currentRoute().params).toMatchObject({ params: { randomString: 'Success' } });
});

test.each([
  ['a placed', true, 'Success'],
  // The app has forgotten this one: nothing was ordered.
  ['a rejected', false, 'CART_ITEMS_REJECTED'],
] as const)(
  'customers learn the outcome of %s order whose answer comes during the next sign-in, when no page can open',
  async (_, isPlaced, randomString) => {
    await signInAs('FULL');
    const { sent } = await sendOrder('investment', [], async () => isPlaced, Boolean);
    setSessionState('guest');
    tellOrderOutcome(sent, () => openResult({ randomString }));
    setSessionState('signedIn');
    await act(async () => advanceClock(500));
    expect(currentRoute().name).toBe('splash');
    await act(showUnseenOrder);
    expect(currentRoute()).toMatchObject({ name: 'otp_confirmation', params: { params: { randomString } } });
  },
);

test('the message about the last session’s order leads back to the page that the sign-in has opened', async () => {
  await signIn('FULL');
  sendOrder('investment', [], noAnswer);
  await openApp('order_history', {});
  await act(showUnseenOrder);
  await press('Okay, got it');
  await waitForScreen('order_history');
});

test('the message waits until a link has opened its page: Back would lead to the MPIN page', async () => {
  await signIn('FULL');
  sendOrder('investment', [], noAnswer);
  await RemoveUserData({ resetBiometric: false });
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  await cacheService.set(localAuthKeys.isBiometricDenied, true);
  useStore.setState({ deepLinkStatus: { page: 'mutualFund?instrumentSearch=1001', isLogin: true } });
  await open('signInMpin');
  const answer = hold('getFundDetails');
  await fireEvent.changeText(screen.getByLabelText('mPIN'), '1357');
  await untilHeld('getFundDetails');
  await act(async () => advanceClock(1000));
  answer();
  await waitForScreen('sip_amount_add_to_cart');
  await afterRetries(() => expect(currentRoute().name).toBe('otp_confirmation'));
});
