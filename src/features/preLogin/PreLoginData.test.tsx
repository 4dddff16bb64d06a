import { waitFor } from '@testing-library/react-native';
import { useStore } from '#/core/store';
import { currentRoute, fault, open, signIn } from '#/testing/phone';

test('a basket that a guest has planned isn’t hidden by the cart with the fund that they have chosen, too', async () => {
  await signIn('FULL');
  useStore.setState({ deviceInfo: { id: 5 }, preLoginId: 7, preLoginModel: true });
  const userData = {
    MFBuy: { cartItems: [{ instrumentId: 1021, totalAmount: 5000, transactionSubType: 1 }] },
    goalPlanning: { lumpsum_amount: 9000 },
  };
  fault('fetchPreLoginUsers', 200, { body: [{ preLoginUser: { userData } }] });
  await open('dashboard_pre_login', { screen: 'PreLoginData' });
  await waitFor(() => expect(currentRoute().name).not.toBe('PreLoginData'));
  expect(currentRoute()).toMatchObject({
    name: 'goal_planning',
    params: { screen: 'review_investment_basket', params: { lumpsum_amount: 9000 } },
  });
  expect(useStore.getState().preLoginId).toBeNull();
});
