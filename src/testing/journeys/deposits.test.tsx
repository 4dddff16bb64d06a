import { screen, userEvent } from '@testing-library/react-native';
import { seededCustomer } from '../../../sandbox/bank';
import { portfolioOf } from '../../../sandbox/records/portfolio';
import { openApp, press, signIn } from '../phone';
import { fill, isAt, tap } from './steps';

async function chooseInstruction(instruction: string) {
  await press('Maturity Instructions');
  await userEvent.press(await screen.findByRole('radio', { name: instruction }));
  await press('Confirm');
}

async function book() {
  await isAt('review_order');
  await userEvent.press(await screen.findByRole('checkbox'));
  await press('Confirm');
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
  await press('Continue');
  await userEvent.press(await screen.findByRole('radio', { name: 'Yes' }));
  await tap('Karthik Raghunathan');
  await press('Confirm');
  await book();

  await press('Book Another Deposits');
  await userEvent.press(await screen.findByRole('tab', { name: /RD/ }));
  await fill('Monthly Instalment', '1500');
  await chooseInstruction('Credit to Account');
  await press('Continue');
  await userEvent.press(await screen.findByRole('radio', { name: 'No' }));
  await book();
  process.stderr.write(JSON.stringify(deposits.slice(known)));
  expect(deposits.slice(known)).toMatchObject([{ amount: 12_300 }, { amount: 1500 }]);
});
