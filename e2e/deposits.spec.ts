import { expect, test } from './phone';

test('breaking a deposit takes an OTP, and updates the list, the totals and the balance', async ({
  phone,
  page,
  bank,
}) => {
  const invested = page.getByTestId('dashboard_flow_holding_tab_card_invested_valueDeposit');
  await phone.signIn('FULL');
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await page.getByRole('tab', { name: 'Holdings' }).click();
  await expect(invested).toHaveText('₹4,60,000');
  await expect(page.getByText('₹1.84 L', { exact: true })).toBeVisible();
  await invested.click();

  expect(await phone.accessibilityViolations()).toEqual([]);
  await page.getByTestId('deposit_mv_dash0').click();
  await page.getByText('Break Deposit').click();
  await page.getByRole('checkbox').click();
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByLabel('OTP', { exact: true }).fill('123456');
  await page.getByText('Verify', { exact: true }).click();
  await expect(page.getByText('FD Broken Successfully')).toBeVisible();
  await page.getByText('Go To Deposits').click();
  await expect(page.getByText('₹3,10,000.00')).toBeVisible();

  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(invested).toHaveText('₹3,10,000');
  await expect(page.getByText('₹3.37 L', { exact: true })).toBeVisible();
  expect(await bank.calls('liquidate')).toHaveLength(1);
});

test('the amount typed in another tab survives a look at the interest rates', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'fd_journey');
  await page.getByRole('tab', { name: 'RD' }).click();
  await phone.settle();
  await page.getByLabel('Monthly Instalment').fill('900');
  await page.getByRole('tab', { name: 'FD', exact: true }).click();
  await phone.settle();
  await page.getByText('Interest Rates').first().click();
  await expect(page.getByText('Go back to Plenvia')).toBeVisible();
  await phone.settle();
  await phone.device('back');
  await page.getByRole('tab', { name: 'RD' }).click();
  await expect(page.getByLabel('Monthly Instalment')).toHaveValue('900');
});
