import type { Page } from '@playwright/test';
import { expect, MPIN, test } from './phone';

const mpinField = (page: Page) => page.getByLabel('mPIN', { exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, selected: true });
const signUp = (page: Page) =>
  page.getByText(/Let’s get started|Please enter your mobile number|^auth$/).first();

test('after the app has locked, the customer needs the MPIN to get back in', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('advanceClock', 300_001);
  await expect(mpinField(page)).toBeFocused();

  expect(await phone.accessibilityViolations()).toEqual([]);

  // Back must not lead past the lock.
  await phone.device('back');
  await expect(mpinField(page)).toBeVisible();

  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
});

test('resetting a forgotten MPIN doesn’t bypass the lock', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('advanceClock', 300_001);
  await page.getByText('Reset here').click();
  await expect(signUp(page)).toBeVisible();
  await phone.device('back');
  await expect(mpinField(page)).toBeVisible();
  await phone.device('back');
  await expect(mpinField(page)).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
});

test('the right MPIN sends one request and opens the dashboard, or Discover for customers without holdings', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('FULL');
  await expect(tab(page, 'Dashboard')).toBeVisible();
  expect(await bank.calls('loginWithMpin')).toHaveLength(1);

  await phone.signIn('EMPTY');
  await expect(tab(page, 'Discover')).toBeVisible();
});

test('a new installation asks for permissions, then shows the security tips', async ({ phone, page }) => {
  await phone.start('FULL&fresh');
  await page.getByText('Continue', { exact: true }).click();
  await phone.typeMpin();
  await expect(page.getByText(/security tips/i).first()).toBeVisible();
});

test('a wrong MPIN shows the bank’s message, and clears the field', async ({ phone, page, bank }) => {
  await phone.start('FULL');
  await phone.typeMpin('0000');
  await expect(page.getByText('Incorrect mPIN. Please try again.')).toBeVisible();
  await expect(mpinField(page)).toHaveValue('');
  await expect(mpinField(page)).toBeFocused();
  expect(await bank.calls('loginWithMpin')).toHaveLength(1);
  await phone.typeMpin(MPIN);
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('customers whose MPIN is locked or has expired can set a new one', async ({ phone, page, bank }) => {
  await bank.phoneEvent('FULL', 'mpinLocked');
  await phone.start('FULL');
  await phone.typeMpin();
  await expect(page.getByText(/your A\/c has been locked/)).toBeVisible();
  await page.getByText('Reset here').click();
  await expect(signUp(page)).toBeVisible();

  await bank.phoneEvent('EMPTY', 'mpinExpired');
  await phone.start('EMPTY');
  await phone.typeMpin();
  await expect(page.getByText('Your mPIN has expired. Please set a new one.')).toBeVisible();
  await expect(signUp(page)).toBeVisible();
});

test('with too many phones, Okay removes the oldest one and signs in', async ({ phone, page, bank }) => {
  await bank.phoneEvent('FULL', 'crowded');
  await phone.start('FULL');
  await phone.typeMpin();
  await expect(page.getByText(/Maximum number of devices have been registered!/)).toBeVisible();
  await page.getByText('Okay').click();
  await expect(tab(page, 'Dashboard')).toBeVisible();
  expect(await bank.calls('deleteExistingDevice')).toHaveLength(1);
});

test('with too many phones, Cancel leads to sign-up and leaves nobody signed in', async ({
  phone,
  page,
  bank,
}) => {
  await bank.phoneEvent('FULL', 'crowded');
  await phone.start('FULL');
  await phone.typeMpin();
  await page.getByText('Cancel').click();
  await expect(signUp(page)).toBeVisible();
  expect(await page.evaluate(() => Object.keys(localStorage).filter(key => /token/i.test(key)))).toEqual([]);
  expect(await bank.calls('deleteExistingDevice')).toHaveLength(0);
});

test('a sign-in that was left halfway expires', async ({ phone, page, bank }) => {
  await bank.phoneEvent('FULL', 'crowded');
  await phone.start('FULL');
  await phone.typeMpin();
  await expect(page.getByText('Okay')).toBeVisible();
  await phone.device('advanceClock', 300_001);
  await expect(page.getByText('Login Session Expired!')).toBeVisible();
  await expect(page.getByText('Okay')).toBeHidden();
  await expect(mpinField(page)).toHaveValue('');
});

test('an abandoned MPIN reset leaves no session behind, and doesn’t end a later one', async ({
  phone,
  page,
  bank,
}) => {
  const token = () => page.evaluate(() => localStorage.getItem('keychain\\token'));
  const askForNewMpin = async () => {
    await page.getByTestId('forgot_mpin_btn').click();
    await page.getByLabel('Mobile Number').fill('9000000001');
    await page.getByRole('button', { name: 'Continue' }).last().click();
    await page.getByLabel('OTP').fill('123456');
    await expect(page.getByText('Please setup your mPIN')).toBeVisible();
    await phone.settle();
  };
  await phone.start('FULL');
  await askForNewMpin();
  await phone.device('advanceClock', 300_001);
  await expect.poll(() => phone.currentRoute()).toBe('signInMpin');
  await expect.poll(token).toBeNull();

  await askForNewMpin();
  await bank.fault('setAppUserAsPersumed', undefined, { delayMs: 1500 });
  await phone.device('back');
  await phone.settle();
  await phone.device('back');
  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();
  await expect.poll(async () => (await bank.calls('setAppUserAsPersumed')).length).toBe(2);
  expect(await token()).not.toBeNull();
});

test('after two new MPINs that differ, the next try can be typed at once', async ({ phone, page }) => {
  await phone.signIn('EMPTY');
  await phone.device('open', 'auth', { screen: 'VerifyMpin' });
  const [first, second] = [page.getByLabel('mPIN', { exact: true }), page.getByLabel('Re-enter mPIN')];
  await first.fill('2468');
  await expect(second).toBeFocused();
  await second.fill('2469');
  await expect(first).toBeFocused();
  await expect(first).toHaveValue('');
});

test('a sign-in that is answered after an hour in the background has expired', async ({
  phone,
  page,
  bank,
}) => {
  await phone.start('FULL');
  await bank.fault('loginWithMpin', undefined, { delayMs: 1500 });
  await phone.typeMpin();
  await phone.device('appState', 'background');
  await phone.device('advanceClock', 3_600_000);
  await phone.device('appState', 'active');
  await expect(page.getByText('Login Session Expired!')).toBeVisible();
  expect(await phone.currentRoute()).toBe('signInMpin');
  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();
});

test('on Cancel, a phone that belongs to another customer stays theirs, and greets them', async ({
  phone,
  page,
  bank,
}) => {
  await bank.phoneEvent('FULL', 'taken');
  await phone.start('FULL');
  await expect(page.getByText('Ananya')).toBeVisible();
  await phone.typeMpin();
  await expect(page.getByText(/This device is not registered for your account/)).toBeVisible();
  await page.getByText('Cancel').click();
  await expect(page.getByText('Rohan')).toBeVisible();
  await expect(mpinField(page)).toHaveValue('');
});

test('a phone that the bank has deregistered starts from scratch', async ({ phone, page, bank }) => {
  await phone.start('FULL');
  await expect(mpinField(page)).toBeVisible();
  await bank.phoneEvent('FULL', 'deregistered');
  await phone.typeMpin();
  await expect(page.getByText('Your device is deregistered!')).toBeVisible();
  await expect(tab(page, 'Discover')).toBeVisible();
});

for (const status of [500, 200]) {
  test(`a ${status} without the customer’s record shows an error, and asks for the MPIN again`, async ({
    phone,
    page,
    bank,
  }) => {
    await bank.fault('fetchUserDetailsByToken', status, { body: {} });
    await phone.start('FULL');
    await phone.typeMpin();
    await expect(page.getByText('Something went wrong with authentication')).toBeVisible();
    await expect(mpinField(page)).toHaveValue('');
    await phone.typeMpin();
    await expect(tab(page, 'Dashboard')).toBeVisible();
  });
}

test('a session that ends during the sign-in leads back to the MPIN', async ({ phone, page, bank }) => {
  await bank.fault('fetchMultipleAggregatedCurrentHoldings', 401);
  await bank.fault('recreateToken', 401);
  await phone.start('FULL');
  await phone.typeMpin();
  await expect(page.getByText('Your session is expired. Please log in again')).toBeVisible();
  await expect(mpinField(page)).toHaveValue('');
  await phone.typeMpin();
  await expect(tab(page, 'Dashboard')).toBeVisible();
});

test('customers who have enabled Face ID can unlock the app with it', async ({ phone, page, bank }) => {
  await phone.start('FULL');
  await expect(mpinField(page)).toBeVisible();
  await phone.device('biometrics', 'FaceID');
  await phone.typeMpin();
  await expect(page.getByText('Enable Face ID Authentication')).toBeVisible();
  await page.getByText('Continue', { exact: true }).click();
  await expect(tab(page, 'Dashboard')).toBeVisible();

  // Cancelling the first prompt keeps the MPIN. The link prompts again.
  await phone.device('biometrics', 'FaceID', false);
  await phone.device('advanceClock', 300_001);
  await expect(page.getByText('Use FaceID')).toBeVisible();
  await phone.device('biometrics', 'FaceID');
  await page.getByText('Use FaceID').click();
  await expect(tab(page, 'Dashboard')).toBeVisible();
  expect(await bank.calls('loginWithBiometric')).toHaveLength(1);

  // Anyone who knows the phone's passcode can add their own face to it. That must not unlock the app.
  await phone.device('teachSensor');
  await phone.device('advanceClock', 300_001);
  await expect(page.getByText('Biometric is not available on your device')).toBeVisible();
  await expect(page.getByText('Use FaceID')).toHaveCount(0);
  await phone.typeMpin();
  await expect(page.getByText('Enable Face ID Authentication')).toBeVisible();
});
