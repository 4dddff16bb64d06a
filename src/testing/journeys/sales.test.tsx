import { screen, userEvent } from '@testing-library/react-native';
import { seededCustomer } from '../../../sandbox/bank';
import { heldNow } from '../../../sandbox/records/holdings';
import { isSuccessful, ORDER_TYPE } from '../../../sandbox/records/orders';
import { portfolioOf } from '../../../sandbox/records/portfolio';
import { openApp, press, signIn, waitForScreen } from '../phone';
import { fill, proceed, tap } from './steps';

/** Opens the form for a sale, from the dashboard. */
async function openSale(fund: string, goal: RegExp) {
  await tap('Mutual Fund');
  await tap(`${fund} Fund - Regular Plan - Growth`);
  await press('Sell');
  await userEvent.press(await screen.findByRole('radio', { name: goal }));
  await proceed('Continue');
  await waitForScreen('sell');
}

async function confirmSale() {
  await proceed('Continue');
  await userEvent.press(await screen.findByRole('checkbox', { name: /Terms/ }));
  await proceed('Confirm');
  await userEvent.type(await screen.findByLabelText('OTP'), '123456');
}

test('a part of one holding is sold, and then all of another', async () => {
  await signIn('SELLER');
  const { orders } = portfolioOf(seededCustomer('SELLER').id);
  const known = orders.length;
  await openApp('landing', { screen: 'dashboard' });
  await openSale('Northstar Flexi Cap', /Study Abroad/);
  await fill('Enter Amount', '1000');
  await confirmSale();
  await waitForScreen('otp_confirmation');

  await press('Track Order Status');
  await press('Go Back');
  await openSale('Harbour Gold Savings', /Unmapped/);
  await userEvent.press(screen.getAllByText('Units').at(-1)!);
  await userEvent.press(await screen.findByRole('checkbox', { name: 'Full Units' }));
  await confirmSale();
  await waitForScreen('otp_confirmation');
  const [first, second, ...others] = orders.slice(known);
  expect(first).toMatchObject({
    fund: { name: 'Northstar Flexi Cap Fund' },
    folio: { number: '11640388/14' },
    amount: 1000,
  });
  expect(second).toMatchObject({
    fund: { name: 'Harbour Gold Savings Fund' },
    folio: { number: '11640582/16' },
    units: 512.68,
  });
  expect(others).toEqual([]);
});

test('after the bank has rejected a sale of units that were sold elsewhere, the form and the holding show what is left', async () => {
  await signIn('SELLER');
  const { orders } = portfolioOf(seededCustomer('SELLER').id);
  await openApp('landing', { screen: 'dashboard' });
  await openSale('Northstar Flexi Cap', /Study Abroad/);
  await fill('Enter Amount', '5000');
  const [holding] = heldNow(orders).filter(({ fund }) => fund.name === 'Northstar Flexi Cap Fund');
  const purchase = orders.findLast(order => isSuccessful(order) && order.folio?.id === holding.folio.id)!;
  orders.push({ ...purchase, type: ORDER_TYPE.redemption, units: holding.units - 20 });
  await confirmSale();
  await screen.findByText('You don’t have so many units to sell.');
  for (const below of ['review_sell', 'sell', 'select_goal', 'holding_details']) {
    await press('Go Back');
    await waitForScreen(below);
    // The next sale would be rejected, too, if the form still showed the units from before.
    if (below === 'sell') await screen.findAllByText('20');
  }
  expect(await screen.findByText('₹1,605.89')).toBeOnTheScreen();
});
