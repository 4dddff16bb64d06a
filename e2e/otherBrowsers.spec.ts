import { expect, test } from './phone';

// The tests run in Chromium, and imitate what other browsers and settings do differently.

test('a phone can open the app by the computer’s address', async ({ phone, page }) => {
  // Browsers have this only on https and localhost.
  await page.addInitScript(() => Reflect.deleteProperty(Crypto.prototype, 'randomUUID'));
  await phone.start('NEW');
  await expect(page.getByText('Sign Up/Log In')).toBeVisible();
});
