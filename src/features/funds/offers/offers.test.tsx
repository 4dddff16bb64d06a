import { act, screen, userEvent } from '@testing-library/react-native';
import { saveFund } from '#/bank/guest/guestRecord';
import { advanceClock } from '#/core/clock';
import { goBack, navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { callsTo, currentRoute, endFaults, fault, insertRouteBelow, open, signIn } from '#/testing/phone';

const isUpcoming = ({ query }: { query: string }) => query.includes('isNfoUpcoming=true');

test('a new fund can be bought while it is on offer, not before', async () => {
  await signIn('FULL');
  await open('diy_journey', { screen: 'nfo_tabs' });
  await screen.findByText(/Veltra Innovation Fund/);
  // Includes those of the hidden tab.
  const buttons = await screen.findAllByRole('button', { name: 'Buy', includeHiddenElements: true });
  expect(buttons.map(({ props }) => Boolean(props.accessibilityState.disabled))).toEqual([
    false,
    false,
    true,
    true,
  ]);

  await userEvent.press(buttons[0]);
  expect(currentRoute()).toMatchObject({
    name: 'sip_amount_add_to_cart',
    params: { cartType: 'nfo', flowFromNfo: true },
  });
});

test('customers who are still opening an account have no cart to go to', async () => {
  await signIn('STAGE-3');
  await open('diy_journey', { screen: 'nfo_tabs' });
  await screen.findByText(/Veltra Innovation Fund/);
  expect(screen.queryByLabelText('Go to Cart')).toBeNull();
});

test('an answer without a list isn’t shown as an empty one', async () => {
  await signIn('FULL');
  fault('searchForReporting', 200, { body: { a: [1, null] } });
  await open('diy_journey', { screen: 'nfo_tabs' });
  expect(await screen.findByText('Try Again')).toBeOnTheScreen();
  expect(screen.queryByText(/There are no/)).toBeNull();
});

test('each tab has its own filters, and offers that fail to load aren’t shown as an empty list', async () => {
  await signIn('FULL');
  await open('diy_journey', { screen: 'nfo_tabs' });
  await screen.findAllByRole('button', { name: 'Buy' });
  const ofUpcoming = callsTo('searchForReporting').filter(isUpcoming).length;
  expect(ofUpcoming).toBeGreaterThan(0);
  fault('searchForReporting', 500);
  await userEvent.press(screen.getByRole('radio', { name: 'Recommended' }));
  expect(await screen.findByText('Try Again')).toBeOnTheScreen();
  expect(screen.queryByText(/There are no/)).toBeNull();
  endFaults();
  await userEvent.press(screen.getByText('Try Again'));
  expect(callsTo('searchForReporting').filter(isUpcoming)).toHaveLength(ofUpcoming);
});

test('a deep link shows the open offers, even if the customer has left the list with a search', async () => {
  await signIn('FULL');
  await open('diy_journey', { screen: 'nfo_tabs' });
  await userEvent.press(await screen.findByRole('tab', { name: 'Upcoming NFO' }));
  await userEvent.press(screen.getByLabelText('Search'));
  await userEvent.type(screen.getByLabelText('Search'), 'Gold');
  await act(async () => advanceClock(1000));
  expect(await screen.findByText('There are no upcoming NFOs available at the moment')).toBeOnTheScreen();
  await act(async () => navigate('diy_journey', { screen: 'nfo_tabs', params: { isDeepLink: true } }));
  expect(await screen.findByText(/Veltra Innovation Fund/)).toBeOnTheScreen();
});

test('a guest’s offer isn’t for the goal of an earlier fund, even if that couldn’t be discarded', async () => {
  useStore.setState({ deviceInfo: { id: 5 } as never });
  await saveFund({ cartItems: [] }, { id: 20 } as never);
  fault('savePreLoginData', 500);
  await open('diy_journey', { screen: 'nfo_tabs' });
  await userEvent.press((await screen.findAllByRole('button', { name: 'Buy' }))[0]);
  const { preLoginData } = currentRoute().params as { preLoginData: (choice: object) => Promise<void> };
  await preLoginData({ cartItems: [] });
  expect(callsTo('savePreLoginData').map(({ status }) => status)).toEqual([200, 500, 200]);
  expect(callsTo('savePreLoginData')[2].body).toHaveProperty('userData.selectedGoal', {});
});

test('Back leads from an offer to the list, even if a link has led there from another fund’s details', async () => {
  await signIn('FULL');
  await open('diy_journey', { screen: 'nfo_tabs' });
  await insertRouteBelow('fund_details');
  await userEvent.press((await screen.findAllByText(/Veltra Innovation Fund/))[0]);
  expect(currentRoute().name).toBe('fund_details');
  await act(goBack);
  expect(currentRoute().name).toBe('nfo_tabs');
});
