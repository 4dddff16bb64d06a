import { expect, test } from './phone';

test('the passbook waits for a connection, opens, and leaves no session behind', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('FULL');
  await phone.device('network', false);
  await phone.device('pushTap', { data: { screen: 'diverudiraz' } });
  await expect(page.getByText("You're Offline!")).toBeVisible();
  await phone.device('network', true);
  await expect(page.getByText("You're Offline!")).toHaveCount(0);
  await expect.poll(() => bank.calls('getConsentStatus')).toHaveLength(1);
  await expect(async () => {
    await phone.device('advanceClock', 4000);
    expect(await phone.place()).toBe('diverudiraz - sdk_home');
  }).toPass();

  await phone.device('back');
  await expect.poll(() => bank.calls('save-ui-logs')).toHaveLength(1);
  expect(
    await page.evaluate(() => Object.keys(localStorage).filter(key => key.startsWith('keychain\\kelvane'))),
  ).toEqual([]);
});
