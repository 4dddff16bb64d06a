import type { Page } from '@playwright/test';
import { expect, test } from './phone';

const press = (page: Page, name: string) => page.getByRole('button', { name }).last().click();

async function choose(page: Page, field: string, option: string) {
  await page.getByText(field, { exact: true }).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
  await expect(page.getByRole('radio')).toHaveCount(0);
}

test('a customer of the bank opens an account, from the first start to the tabs', async ({
  phone,
  page,
  bank,
}) => {
  await phone.start('NEW');
  await press(page, 'Sign Up/Log In');
  await page.getByTestId('permission_screen_modal_continue_btn').click();
  await page.getByLabel('Mobile Number').fill('9000000301');
  await page.getByRole('checkbox').first().click();
  await press(page, 'Continue');
  await page.getByLabel('OTP').fill('123456');

  await page.getByRole('radio', { name: 'PAN' }).click();
  await page.getByLabel('PAN').last().fill('SGNPU1000K');
  await press(page, 'Continue');
  await press(page, 'Proceed');
  await page.frameLocator('iframe').getByText('Yes, it is me').click();

  await expect(page.getByText('Please setup your mPIN')).toBeVisible();
  for (const field of await page.getByLabel('mPIN', { exact: true }).all()) await field.fill('2468');
  await press(page, 'Confirm');
  await page.getByRole('checkbox').last().click();
  await press(page, 'Accept and Continue');

  await choose(page, 'Your Marital Status', 'Single');
  await choose(page, 'Your Occupation', 'Business');
  await choose(page, 'Your Source Of Funds', 'Salary');
  await choose(page, 'Your Gross Annual Income', 'Above ₹1 crore');
  await page.getByLabel(/Father/).fill('Ramesh Menon');
  await choose(page, 'Your Address Type', 'Residential');
  await press(page, 'Continue');
  await expect(page.getByText('Declarations')).toBeVisible();
  await press(page, 'Continue');

  await press(page, 'Skip');
  await page.getByRole('checkbox').last().click();
  await press(page, 'Proceed without nominee');
  await expect(page.getByText('Ramesh Menon')).toBeVisible();
  await press(page, 'Continue to KYC');
  await expect(page.getByText('You are now Plenvia investment ready')).toBeVisible();
  await press(page, 'Start Investing');
  // The campaign's greeting plays first.
  await expect(page.getByRole('button', { name: 'Start Investing' })).toHaveCount(2, { timeout: 10_000 });
  await press(page, 'Start Investing');
  await expect(page.getByText('Choose your preferred language')).toBeVisible();
  await press(page, 'Confirm');
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
  expect(await bank.calls('skippedNominee')).toHaveLength(1);
});
