import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigate } from '#/core/navigation';
import { callsTo, fault, open, place, signIn } from '#/testing/phone';

test('without the bank’s codes the cart asks for them at once, and opens', async () => {
  await signIn('FULL');
  fault('fetchGlobalOptions', 500);
  await open('dashboard');
  await userEvent.press(await screen.findByLabelText('View Cart'));
  expect(place()).toMatchObject({ name: 'diy_journey', params: { screen: 'investment_cart_list' } });
});

test('an answer that comes late takes no customer away from where they have gone', async () => {
  await signIn('FULL');
  fault('fetchNomineeDetails', undefined, { delayMs: 100 });
  await open('dashboard');
  await userEvent.press(await screen.findByText('Update Nominee Details'));
  await act(() => navigate('order_history'));
  await waitFor(() => expect(callsTo('fetchNomineeDetails')).toMatchObject([{ status: 200 }]));
  await act(() => new Promise(done => setTimeout(done, 50)));
  expect(place().name).toBe('order_history');
});
