import { expect, test } from './phone';

test('a goal that has drifted from its plan can be rebalanced, up to the placed orders', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('REBALANCE');
  await page.getByRole('tab', { name: 'Nestoras' }).click();
  await page.getByText('Wealth Creation').click();
  await page.getByRole('button', { name: 'Rebalance Now' }).click();
  await phone.device('advanceClock', 300);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText(/^Your current equity allocation is more/)).toBeVisible();
  await phone.device('advanceClock', 300);
  await page.getByRole('button', { name: 'Continue' }).last().click();

  await page.getByRole('checkbox', { name: /^Coromandel Mid Cap/ }).click();
  await page.getByRole('checkbox', { name: /^Harbour Gold/ }).click();
  await page.getByRole('button', { name: 'Start Rebalancing' }).click();
  await expect(page.getByText('1 Lump sum to Sell').last()).toBeVisible();
  await phone.device('advanceClock', 300);
  await page.getByRole('checkbox', { name: /Terms and Conditions/ }).click();
  await page.getByRole('button', { name: 'Accept' }).last().click();
  await page.getByRole('button', { name: 'Invest Now' }).click();
  await page.getByLabel('OTP', { exact: true }).fill('123456');
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect(page.getByText('Order Placed', { exact: true })).toBeVisible();
  expect(await bank.calls('confirmCart')).toHaveLength(1);
});
