import { act, screen, userEvent } from '@testing-library/react-native';
import { handleLinks } from '#/app/links/handleLinks';
import { linkHosts } from '#/core/constants';
import { seededCustomer } from '../../../sandbox/bank';
import { cartOf } from '../../../sandbox/records/cart';
import { portfolioOf } from '../../../sandbox/records/portfolio';
import { openApp, press, pressLast, signIn, waitForScreen } from '../phone';
import { addFromItsPage, fill, placeOrder, proceed, tap } from './steps';

/** Creates a goal, and opens the basket that the bank proposes for it. */
async function plan(dream: string, kind: string) {
  await pressLast(dream);
  await userEvent.press(await screen.findByRole('radio', { name: kind }));
  await press('Create Nestora');
  await press(/With Plenvia analysts/);
  await userEvent.press(await screen.findByRole('checkbox', { name: /calculators/ }));
  await proceed('Continue');
}

test('the proposed funds are ordered for one goal, and then, together with another fund, for the next', async () => {
  await signIn('FULL');
  const { goals, plans } = portfolioOf(seededCustomer('FULL').id);
  const known = plans.length;
  await openApp('landing');
  await tap('View more / create your own');
  await plan('Dream Car', 'Sedan');
  await placeOrder();

  await press('Create Another Nestora');
  await plan('Exotic Vacation', 'Indian Tour');
  await press(/Add More Schemes/);
  await addFromItsPage('Everest Peak Bluechip', '2500');
  await press('Go to Nestora');
  await press('No');
  await placeOrder();
  const ordered = plans
    .slice(known)
    .map(({ goalId, fund }) => [goals.find(({ id }) => id === goalId)?.name, fund.name]);
  const proposed = [
    'Northstar Bluechip Fund',
    'Aravalli Flexi Cap Fund',
    'Banyan Corporate Bond Fund',
    'Harbour Gold Savings Fund',
  ];
  expect(ordered).toEqual([
    ...proposed.map(fund => ['Sedan', fund]),
    ...proposed.map(fund => ['Indian Tour', fund]),
    ['Indian Tour', 'Everest Peak Bluechip Fund'],
  ]);
});

test('a fund is ordered for a goal from its page, and then one without a goal', async () => {
  await signIn('FULL');
  const { plans } = portfolioOf(seededCustomer('FULL').id);
  const known = plans.length;
  await openApp('landing', { screen: 'dashboard' });
  await tap('Dream Home');
  await press('Invest Now');
  await press('Search Funds');
  await addFromItsPage('Everest Peak Bluechip', '2500');
  await placeOrder();

  await press('Make another investment');
  await tap('Top Rated Funds');
  await addFromItsPage('Coromandel Large Cap', '1700');
  await placeOrder();
  expect(plans.slice(known)).toMatchObject([
    { fund: { name: 'Everest Peak Bluechip Fund' }, goalId: 101002 },
    { fund: { name: 'Coromandel Large Cap Fund' }, goalId: 101000 },
  ]);
});

test('a fund that a link opens isn’t for the goal to which the customer was adding funds', async () => {
  await signIn('FULL');
  await openApp('diy_journey', { screen: 'filter', params: { goalItemId: 101002 } });
  await act(() => handleLinks(`https://${linkHosts[0]}/mutualFund?instrumentSearch=1019`));
  await fill('SIP Amount', '900');
  await proceed(/^Add to/);
  await waitForScreen('investment_cart_list');
  expect(await screen.findByText(/^Deccan Corporate Bond/)).toBeOnTheScreen();
  expect(cartOf(seededCustomer('FULL')).cartItems).toMatchObject([{ instrumentId: 1019, goalId: 101000 }]);
});
