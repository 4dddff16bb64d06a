import { expect, test } from './phone';

test('funds held elsewhere are imported from the dashboard, and announced only once', async ({
  phone,
  page,
}) => {
  const banner = page.getByTestId('cas_banner');
  await phone.signIn('EMPTY');
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await banner.click();
  await expect(page.getByText('OTP will be sent to *****00002')).toBeVisible();
  await page.getByRole('checkbox', { name: /consent/ }).click();
  await page.getByLabel('OTP', { exact: true }).fill('123456');
  await page.getByText('Verify', { exact: true }).click();
  await expect(page.getByText('Importing your investments')).toBeVisible();
  await phone.device('advanceClock', 5000);
  await expect(page.getByText('Importing your investments')).toHaveCount(0);
  await expect(banner).toContainText('Syncing Investments');
  await expect(async () => {
    await phone.device('advanceClock', 15_000);
    await expect(banner).toContainText('Investments Synced', { timeout: 300 });
  }).toPass();
  await expect(page.getByText(/^₹[1-9]\d,\d{3}/).first()).toBeVisible();

  await banner.click();
  await expect.poll(() => phone.currentRoute()).toBe('dashboard_holdings - mutual_fund_holdings');
  await expect(page.getByText(/ELSS Tax Saver/).first()).toBeVisible();
  await expect(page.getByText('Portfolio synced successfully')).toHaveCount(0);
  await phone.device('back');
  await expect(banner).toContainText('External Investments');
});
