import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { advanceClock } from '#/core/clock';
import { useStore } from '#/core/store';
import { currentRoute, open, signIn } from '#/testing/phone';
import { seededCustomer } from '../../../sandbox/bank';
import { cartOf } from '../../../sandbox/records/cart';
import { restoreFlags } from './restoreFlags';

const goalId = 120001;

test('a sale that was waiting for its code when the app closed isn’t ordered along with the goal’s rebalancing', async () => {
  await signIn('SELLER');
  await open('sell_journey', {
    screen: 'review_sell',
    params: {
      fromInstrument: { instrumentId: 1001, serviceProviderAccountId: 120301, goalId, goalType: 3 },
      fromInsDetails: 'Northstar Bluechip Fund',
      amount: '1000',
      unit: '',
      folio: '11640097/11',
      isAllUnitsChecked: false,
      activeBtnIndex: 0,
    },
  });
  await userEvent.press(await screen.findByRole('checkbox'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled());
  await userEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await screen.findByText('OTP Sent');
  await act(async () => advanceClock(500));
  expect(currentRoute().name).toBe('auth');

  useStore.setState(useStore.getInitialState(), true);
  await restoreFlags();
  await signIn('SELLER');
  const { cartItems } = cartOf(seededCustomer('SELLER'));
  cartItems.push({ ...cartItems[0], id: 1, isRebalancingItem: true });
  await open('diy_journey', { screen: 'investment', params: { goalId, rebalancing: true } });
  expect(await screen.findByText('1 Lump sum to Sell')).toBeOnTheScreen();
});

test.each([
  ['keeps its biometric sign-in', true, 'token'],
  ['on which the app was reinstalled offers biometrics again', null, null],
])('a phone %s', async (_, isBiometricsEnabled, biometricToken) => {
  await cacheService.set(localAuthKeys.biometricToken, 'token');
  await cacheService.set(localAuthKeys.isBiometricsEnabled, isBiometricsEnabled);
  await restoreFlags();
  expect(useStore.getState().biometricToken).toBe(biometricToken);
});
