import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { advanceClock } from '#/core/clock';
import { saving_account_url } from '#/core/constants';
import { goBack, navigate } from '#/core/navigation';
import { useStore } from '#/core/store';
import { callsTo, fault, open, place, signIn } from '#/testing/phone';

const FUND = 1001;
const instrumentId = FUND;
const purchase = { instrumentId, selectedItem: { instrumentId }, index: 1, cartType: 'diy' } as const;

const form = async (params: object = {}) => {
  await open('sip_amount_add_to_cart', { ...purchase, ...params });
  await act(async () => advanceClock(300));
  return screen.findByLabelText(/Amount$/);
};
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));
const add = () => press(/^Add to/);
const sent = () => callsTo('addToCart').map(({ body }) => (body as { cartItems: object[] }).cartItems);

test('a press orders what shows, once, and says so', async () => {
  await signIn('FULL');
  const amount = await form();
  await userEvent.clear(amount);
  await userEvent.paste(amount, '1,500.00');
  await add();
  expect(await screen.findByText('Scheme added to Investment cart')).toBeOnTheScreen();
  expect(sent()).toEqual([
    [
      expect.objectContaining({
        instrumentId,
        totalAmount: 1500,
        transactionSubType: 2,
        transactionCount: 360,
        goalId: expect.any(Number),
      }),
    ],
  ]);
  expect(place()).toMatchObject({ name: 'diy_journey', params: { screen: 'investment_cart_list' } });
});
