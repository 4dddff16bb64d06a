import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { advanceClock } from '#/core/clock';
import { saving_account_url } from '#/core/constants';
import { navigate } from '#/core/navigation/navigation';
import { Dashbaord } from '#/features/preLogin/Dashbaord';
import { callsTo, currentRoute, fault, hold, open, show, signIn } from '#/testing/phone';
import { seededCustomer } from '../../../../sandbox/bank';

test('if the bank’s codes are missing, the cart button loads them, and opens the cart', async () => {
  await signIn('FULL');
  fault('fetchGlobalOptions', 500);
  await open('dashboard');
  await userEvent.press(await screen.findByLabelText('View Cart'));
  expect(currentRoute()).toMatchObject({ name: 'diy_journey', params: { screen: 'investment_cart_list' } });
});

test('the cart button takes a customer who is still opening an account to the next step', async () => {
  await signIn('STAGE-3');
  await open('dashboard');
  await userEvent.press(await screen.findByLabelText('View Cart'));
  expect(currentRoute()).toMatchObject({ name: 'auth', params: { screen: 'pan' } });
});

test('the cart button tells customers who are new to the bank where it takes them', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await signIn('NTB');
  await show(<Dashbaord />);
  await userEvent.press(await screen.findByLabelText('View Cart'));
  expect(await screen.findByText(/A verified Veltra bank Savings Account/)).toBeOnTheScreen();
  await act(() => advanceClock(3000));
  expect(opened.mock.calls).toEqual([[saving_account_url]]);
});

test('guests have no cart button: they have no cart yet', async () => {
  await show(<Dashbaord />);
  expect(await screen.findByLabelText('Search')).toBeOnTheScreen();
  expect(screen.queryByLabelText('View Cart')).toBeNull();
});

test('a late answer doesn’t take the customer away from the screen that they have opened meanwhile', async () => {
  await signIn('FULL');
  const answer = hold('fetchNomineeDetails');
  await open('dashboard');
  await userEvent.press(await screen.findByText('Update Nominee Details'));
  await act(() => navigate('order_history'));
  answer();
  await waitFor(() => expect(callsTo('fetchNomineeDetails')).toMatchObject([{ status: 200 }]));
  await act(() => new Promise(done => setTimeout(done, 50)));
  expect(currentRoute().name).toBe('order_history');
});

test('the card for nominees’ details disappears if they have been completed elsewhere', async () => {
  await signIn('FULL');
  await open('dashboard');
  const card = await screen.findByText('Update Nominee Details');
  fault('fetchNomineeDetails', 200, { body: [] });
  seededCustomer('FULL').isNomineeUpdated = true;
  await userEvent.press(card);
  await waitFor(() => expect(card).not.toBeOnTheScreen());
});

test.each([
  ['FULL', 'View All Bank A/c', 'link', 'diverudiraz'],
  ['FULL', /All Bank Accounts/, 'button', 'diverudiraz'],
  ['STAGE-9', /Resume Onboarding/, 'button', 'auth'],
] as const)('%s sees at once that “%s” is about to open a page', async (customer, name, role, page) => {
  await signIn(customer);
  await open('dashboard');
  const control = await screen.findByRole(role, { name });
  const answer = hold('fetchUserDetailsByToken');
  await userEvent.press(control);
  expect(control).toBeBusy();
  answer();
  await waitFor(() => expect(currentRoute().name).toBe(page));
});
