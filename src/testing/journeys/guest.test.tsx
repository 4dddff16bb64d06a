import { act, screen } from '@testing-library/react-native';
import { navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { seededCustomer } from '../../../sandbox/bank';
import { cartOf } from '../../../sandbox/records/cart';
import { openApp, pressBack, signIn, waitForScreen } from '../phone';
import { addFromItsPage, tap } from './steps';

test('of two funds that a guest has chosen one after the other, the second is in the cart after the sign-in', async () => {
  useStore.setState({ deviceInfo: { id: 5 } });
  await openApp('landing');
  await tap('Top Rated Funds');
  await addFromItsPage('Everest Peak Bluechip', '2500');
  await waitForScreen('signUp');
  await pressBack();
  await tap('Debt Funds');
  await addFromItsPage('Deccan Corporate Bond', '900');
  await waitForScreen('signUp');

  await act(() => signIn('FULL'));
  // What a sign-in opens if a guest has chosen something.
  await act(async () => navigate('dashboard_pre_login', { screen: 'PreLoginData' }));
  await waitForScreen('investment_cart_list');
  expect(await screen.findByText(/^Deccan Corporate Bond/)).toBeOnTheScreen();
  expect(cartOf(seededCustomer('FULL')).cartItems).toMatchObject([{ instrumentId: 1019, totalAmount: 900 }]);
});
