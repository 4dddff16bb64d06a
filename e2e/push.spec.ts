import { expect, test } from './phone';

const passbook = { data: { screen: 'diverudiraz' } };

test('a notification tapped while the app is locked waits for the MPIN', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('pushTap', passbook);
  await expect.poll(() => phone.currentRoute()).toMatch(/^diverudiraz/);

  await phone.device('advanceClock', 300_001);
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await phone.device('pushTap', passbook);
  await expect.poll(() => phone.currentRoute()).toBe('signInMpin');
  await phone.typeMpin();
  await expect.poll(() => phone.currentRoute()).toMatch(/^diverudiraz/);
});

test('customers who have blocked notifications are reminded once a day', async ({ phone, page, bank }) => {
  const reminder = page.getByTestId('enable_notification_p_title');
  await phone.start('FULL');
  // By now the app has asked for permission, which this phone grants.
  await expect.poll(() => bank.calls('fetchBusinessCalendar')).toHaveLength(1);
  await page.evaluate(() => localStorage.setItem('notifications', 'refused'));
  await page.reload();
  await expect(reminder).toBeVisible();
  await page.reload();
  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
  await expect(reminder).toHaveCount(0);
});
