import { screen, userEvent } from '@testing-library/react-native';
import { seededCustomer } from '../../../sandbox/bank';
import { portfolioOf } from '../../../sandbox/records/portfolio';
import { openApp, press, signIn, waitForScreen } from '../phone';
import { fill, proceed, tap } from './steps';

async function chooseInstruction(instruction: string) {
  await press('Maturity Instructions');
  await userEvent.press(await screen.findByRole('radio', { name: instruction }));
  await proceed('Confirm');
}

async function book() {
  await waitForScreen('review_order');
  await userEvent.press(await screen.findByRole('checkbox'));
  await proceed('Confirm');
  await screen.findByText(/successfully booked/);
}

test('a fixed deposit with a nominee is booked, and then a recurring one without', async () => {
  await signIn('FULL');
  const { deposits } = portfolioOf(seededCustomer('FULL').id);
  const known = deposits.length;
  await openApp('landing');
  await tap('Create Fixed Deposits');
  await fill('Investment Amount', '12300');
  await tap('18M @7.25%');
  await chooseInstruction('Renew Principal');
  await proceed('Continue');
  await userEvent.press(await screen.findByRole('radio', { name: 'Yes' }));
  await tap('Karthik Raghunathan');
  await proceed('Confirm');
  await book();

  await press('Book Another Deposits');
  await userEvent.press(await screen.findByRole('tab', { name: /RD/ }));
  await fill('Monthly Instalment', '1500');
  await chooseInstruction('Credit to Account');
  await proceed('Continue');
  await userEvent.press(await screen.findByRole('radio', { name: 'No' }));
  await book();
  const [fixed, recurring, ...others] = deposits.slice(known);
  expect(fixed).toMatchObject({
    code: 'FD_C',
    amount: 12_300,
    rate: 7.25,
    instruction: 'Renew Principal',
    nominee: 'Karthik Raghunathan',
  });
  expect(recurring).toMatchObject({ code: 'RD_C', amount: 1500, rate: 7, instruction: 'Credit to Account' });
  expect([recurring.nominee, ...others]).toEqual([undefined]);
});
