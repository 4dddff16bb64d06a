import { expect, MPIN, test } from './phone';

test('a customer signs in, locks the app, and needs the MPIN to get back', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('advanceClock', 300_001);
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();

  // The phone's Back must not lead past the lock.
  await phone.device('back');
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();

  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
});

test('a wrong MPIN is refused in the bank’s words, and the field is empty again', async ({
  phone,
  page,
  bank,
}) => {
  await phone.start('FULL');
  await phone.typeMpin('0000');
  await expect(page.getByText('Incorrect mPIN. Please try again.')).toBeVisible();
  await expect(page.getByLabel('mPIN', { exact: true })).toHaveValue('');
  expect(await bank.calls('loginWithMpin')).toHaveLength(1);
  await phone.typeMpin(MPIN);
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
});
