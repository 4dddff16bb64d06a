import { expect, test } from './phone';

test('a customer requests a capital-gains statement, and opens it', async ({
  phone,
  page,
  bank,
  context,
}) => {
  await phone.signIn('FULL');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('MF Reports').click();
  await page.getByText('Capital Gain/Loss Statement').click();
  await page.getByTestId('report_capital_gain_continue_btn').click();
  await page.getByLabel('OTP', { exact: true }).fill('123456');
  await page.getByRole('checkbox').click();
  // Back does nothing while a statement is being requested.
  await phone.device('back');
  await page.getByTestId('mf_central_otp_verify_btn').click();
  await expect(page.getByText('Downloading statement')).toBeVisible();
  for (const asked of [1, 2]) {
    await phone.device('advanceClock', 5000);
    await expect.poll(() => bank.calls('fetch-capital-gains-report')).toHaveLength(asked);
  }
  const statement = context.waitForEvent('response', reply => reply.url().includes('/statements.mfcentral'));
  await page.getByText('View Report').click();
  expect((await statement).headers()['content-type']).toContain('spreadsheet');
  await expect(page.getByText('Statement Downloaded')).toHaveCount(0);
  await phone.device('back');
  await expect(page.getByText('Access all your Mutual Fund investments')).toBeVisible();
});
