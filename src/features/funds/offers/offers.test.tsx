import { screen, userEvent } from '@testing-library/react-native';
import { callsTo, currentRoute, endFaults, fault, open, signIn } from '#/testing/phone';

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
