import { act, waitFor } from '@testing-library/react-native';
import type { CartOrder } from '#/features/cart/orderTypes';
import { placeOrderItem } from '#/features/cart/placeOrderItem';
import replies from './bankReplies.json';
import { currentRoute, fault, open, signIn, textsShown } from './phone';

// The sandbox shares the app's types. If a field is renamed in both, all other tests pass, but what the real bank sends
// is lost. So these replies use the bank's own names. Change one only when the bank does.

test.each<[string, string, unknown, () => Promise<unknown>, string[]]>([
  [
    'the account',
    'fetchUserDetailsByToken',
    replies.customer,
    () => open('account_postLogin', { screen: 'account_details' }),
    // The last one is the share of the nominee, who is read with the account's id.
    ['Meera', '70112233', 'KYC Verified', '100 %'],
  ],
  [
    'the declaration',
    'fetchUserDetailsByToken',
    replies.customer,
    () => open('auth', { screen: 'declaration' }),
    [
      'Registered contact number *****12345 belongs to you only.',
      'Registered email id m***a@example.com belongs to you only.',
    ],
  ],
  [
    'the dashboard',
    'fetchDashboardTmv',
    replies.totals,
    () => open('dashboard'),
    ['₹12,34,567', '₹7.12 L', '₹81,000', '(12.84%)', '₹3.45 L', '₹1.77 L'],
  ],
  [
    'the family’s wealth',
    'fetchFamilyDashboardHoldings',
    replies.family,
    () => open('family_wealth'),
    ['₹65,432', '₹50,000', '₹15,432', '(+30.86%)'],
  ],
  [
    'a fund',
    'fetchHoldings',
    replies.fund,
    () => open('holding_details', { instrumentId: 1002 }),
    [
      'Folio: 4455667/89',
      '₹23,456.78',
      '₹3,456.78',
      '₹20,000.00',
      '9.87%',
      '₹72.9255',
      '12-Jan-2027',
      '321.654',
    ],
  ],
  [
    'the cart',
    'fetchCartByAccountId',
    replies.cart,
    () => open('diy_journey', { screen: 'investment_cart_list' }),
    ['Aravalli Flexi Cap Fund', 'Folio 4455667/89', '1 SIP (₹2,750)', '17', ' Feb', '36'],
  ],
  [
    'the order history',
    'fetchTransactions',
    replies.orders,
    () => open('order_history'),
    ['11 Jan 27', 'Buy', 'Lump sum', 'Aravalli Flexi Cap Fund', 'Success', '₹6,150'],
  ],
  [
    'the list of deposits',
    'fetchHoldings',
    replies.deposits,
    () => open('deposit'),
    ['REGULAR RD', 'XXXX XXXX XX8899', '₹87,000.00', '₹99,999.50', '@7.05% p.a.', 'Maturing on 20 May, 2035'],
  ],
  [
    'the list of plans',
    'fetchSystematicMethods',
    replies.plans,
    () => open('sip_calendar'),
    ['Paused', 'Aravalli Flexi Cap Fund', '4455667/89', '₹3,300', '19 Dec 2026', '19 Jan 2027'],
  ],
])('%s shows what the bank sends', async (_, path, body, openScreen, texts) => {
  fault('fetchUserDetailsByToken', 200, { body: replies.customer });
  fault(path, 200, { body });
  await signIn('FULL');
  await openScreen();
  await waitFor(() => expect(textsShown()).toEqual(expect.arrayContaining(texts)));
});

test('an order that the bank has placed counts as placed', async () => {
  await signIn('FULL');
  await open('dashboard');
  fault('confirmCart', 200, { body: replies.confirmation });
  const order = { cart: replies.cart, items: replies.cart.cartItems, filter: {} } as object as CartOrder;
  await act(() => placeOrderItem(order, {}, () => true));
  expect(currentRoute().params).toMatchObject({ params: { randomString: 'Success' } });
});
