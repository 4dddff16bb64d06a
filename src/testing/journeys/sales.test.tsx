import { screen, userEvent } from '@testing-library/react-native';
import { seededCustomer } from '../../../sandbox/bank';
import { portfolioOf } from '../../../sandbox/records/portfolio';
import { openApp, press, signIn } from '../phone';
import { fill, isAt, proceed, tap } from './steps';

/** Opens the form for a sale, from the dashboard. */
async function openSale(fund: string, goal: RegExp) {
  await tap('Mutual Fund');
  await tap(`${fund} Fund - Direct Plan - Growth`);
  await press('Sell');
  await userEvent.press(await screen.findByRole('radio', { name: goal }));
  await proceed('Continue');
  await isAt('sell');
}

async function sell() {
  await proceed('Continue');
  await userEvent.press(await screen.findByRole('checkbox', { name: /Terms/ }));
  await proceed('Confirm');
  await userEvent.type(await screen.findByLabelText('OTP'), '123456');
  await isAt('otp_confirmation');
}

test('a part of one holding is sold, and then all of another', async () => {
  await signIn('SELLER');
  const { orders } = portfolioOf(seededCustomer('SELLER').id);
  const known = orders.length;
  await openApp('landing', { screen: 'dashboard' });
  await openSale('Northstar Flexi Cap', /Study Abroad/);
  await fill('Enter Amount', '1000');
  await sell();

  await press('Track Order Status');
  await press('Go Back');
  await openSale('Harbour Gold Savings', /Unmapped/);
  await userEvent.press(screen.getAllByText('Units').at(-1)!);
  await userEvent.press(await screen.findByRole('checkbox', { name: 'Full Units' }));
  await sell();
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
