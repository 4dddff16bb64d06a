import { seededCustomer } from '../../../sandbox/bank';
import { portfolioOf } from '../../../sandbox/records/portfolio';
import { openApp, press, signIn } from '../phone';
import { addFromItsPage, placeOrder, tap } from './steps';

test('two funds are ordered together, each added from its own page, and then another one', async () => {
  await signIn('FULL');
  const { plans } = portfolioOf(seededCustomer('FULL').id);
  const known = plans.length;
  await openApp('landing');
  await tap('Top Rated Funds');
  await addFromItsPage('Everest Peak Bluechip', '2500');
  await press(/Add More Schemes/);
  await addFromItsPage('Coromandel Large Cap', '1700');
  await placeOrder();

  await press('Make another investment');
  await tap('Debt Funds');
  await addFromItsPage('Deccan Corporate Bond', '900');
  await placeOrder();
  expect(plans.slice(known)).toMatchObject([
    { fund: { name: 'Everest Peak Bluechip Fund' }, amount: 2500 },
    { fund: { name: 'Coromandel Large Cap Fund' }, amount: 1700 },
    { fund: { name: 'Deccan Corporate Bond Fund' }, amount: 900 },
  ]);
});
