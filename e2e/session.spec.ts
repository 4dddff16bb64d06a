import { PRM_ERROR_CODE } from '../src/core/bankConfig';
import type { SandboxBank } from './bank';
import { expect, type Phone, test } from './phone';

const inTwoHours = { seconds: Math.floor(Date.now() / 1000) + 7200, nanoseconds: 0 };
const anHourAgo = { seconds: inTwoHours.seconds - 10_800, nanoseconds: 0 };

/** Returns a function that opens the dashboard, which makes many calls at once. */
async function signInAndExpireTokens(phone: Phone, bank: SandboxBank) {
  await phone.signIn('EMPTY');
  // Waits until the first screen has loaded completely.
  await expect(async () => {
    const { length } = await bank.calls('');
    await phone.page.waitForTimeout(1500);
    expect(await bank.calls('')).toHaveLength(length);
  }).toPass();
  await bank.expireTokens();
  return () => phone.page.getByRole('tab', { name: 'Dashboard' }).click();
}

/**
 * The number of refused calls, and how many of them haven't been successful since. The cart is left out: each visit
 * reads it once, without a retry.
 */
async function refusedCalls(bank: SandboxBank) {
  const calls = (await bank.calls('')).filter(({ path }) => !path.endsWith('fetchCartByAccountId'));
  const refused = calls.filter(({ status }) => status === 401);
  const isServed = ({ path, query }: (typeof calls)[number]) =>
    calls.some(call => call.status === 200 && call.path === path && call.query === query);
  return { refused: refused.length, open: refused.filter(call => !isServed(call)).length };
}

test('when an expired token fails many calls, it is refreshed once, and all of them succeed', async ({
  phone,
  bank,
}) => {
  await bank.document('appConfigs', { appConfigs: { isNewTokenExpiryLogic: true } });
  const openDashboard = await signInAndExpireTokens(phone, bank);
  await bank.fault('recreateToken', undefined, { delayMs: 1500 });
  await openDashboard();
  await expect.poll(async () => (await refusedCalls(bank)).refused).toBeGreaterThan(2);
  await expect.poll(async () => (await refusedCalls(bank)).open).toBe(0);
  expect(await bank.calls('recreateToken')).toHaveLength(1);
});

test('the older token refresh runs only once, too, though the screen has to repeat its calls', async ({
  phone,
  bank,
}) => {
  const openDashboard = await signInAndExpireTokens(phone, bank);
  await bank.fault('recreateToken', undefined, { delayMs: 1500 });
  await openDashboard();
  await expect.poll(async () => (await refusedCalls(bank)).refused).toBeGreaterThan(2);
  await phone.afterRetries(async () => expect((await refusedCalls(bank)).open).toBe(0));
  expect(await bank.calls('recreateToken')).toHaveLength(1);
});

test('a refused token refresh leads back to the MPIN, with a single message', async ({
  phone,
  page,
  bank,
}) => {
  const openDashboard = await signInAndExpireTokens(phone, bank);
  await bank.fault('recreateToken', 401);
  await openDashboard();
  await expect(page.getByText('Your session is expired. Please log in again')).toBeVisible();
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  expect(await bank.calls('recreateToken')).toHaveLength(1);

  // The session is completely removed, and Back doesn't restore it.
  await phone.device('back');
  await expect(page.getByText('Total Market Value')).toHaveCount(0);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('access-');
  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
});

for (const isThisSession of [true, false]) {
  const outcome = isThisSession ? 'ends this session' : 'that ended an older session changes nothing';
  test(`a sign-in on another phone ${outcome}`, async ({ phone, page, bank }) => {
    await phone.signIn('EMPTY');
    const token = await page.evaluate(() => JSON.parse(localStorage.getItem('keychain\\token') ?? ''));
    const message = 'You have signed in on another phone';
    await bank.fault('fetchDashboardTmv', 461, {
      body: { error: { message, statusCode: 461 } },
      headers: { 'expired-token': isThisSession ? token : 'an-older-one' },
    });
    await page.getByRole('tab', { name: 'Dashboard' }).click();
    await expect.poll(() => bank.calls('fetchDashboardTmv')).not.toHaveLength(0);
    if (isThisSession) {
      await expect(page.getByText(message)).toBeVisible();
      await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
    } else {
      await phone.device('advanceClock', 2000);
      await expect(page.getByRole('tab', { name: 'Dashboard', selected: true })).toBeVisible();
      await expect(page.getByText(message)).toHaveCount(0);
    }
  });
}

test('a touch in a sheet keeps the app unlocked, and the lock closes the sheet', async ({ phone, page }) => {
  await phone.signIn('KYC');
  await page.getByText('Update MF KYC').click();
  const sheet = page.getByText('KYC Update Recommended');
  await expect(sheet).toBeVisible();
  await phone.device('advanceClock', 200_000);
  await sheet.click();
  await phone.device('advanceClock', 200_000);
  await expect(sheet).toBeVisible();
  await phone.device('advanceClock', 100_001);
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await expect(sheet).toHaveCount(0);
});

test('typing keeps the app unlocked for more than ten minutes, even without a touch', async ({
  phone,
  page,
}) => {
  await phone.signIn('FULL');
  await phone.device('open', 'auth', { screen: 'cnuNominee' });
  const name = page.getByLabel("Nominee's Name");
  await name.focus();
  for (const letter of 'Asha') {
    await page.keyboard.press(letter);
    await phone.device('advanceClock', 200_000);
  }
  await expect(name).toHaveValue('Asha');
  await phone.device('advanceClock', 100_001);
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
});

test('a maintenance page replaces the app, which can be started again from there', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('EMPTY');
  await bank.document('maintenance', {
    isUnderMaintenance: true,
    underMaintenancePeriod: { startTime: anHourAgo, endTime: inTwoHours },
  });
  await bank.fault('fetchDashboardTmv', 503);
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await expect(page.getByText('It’s not you, it’s us')).toBeVisible();
  await expect(
    page.getByText(/We shall be back before \d+:\d\d [AP]M .+\. Thank you for your patience\./),
  ).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);

  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
});

test('a stopped request shows the bank’s message and an address for help, and the customer can continue', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('EMPTY');
  const stopped = { error: { message: 'Stopped', statusCode: 400, extra: { systemcode: PRM_ERROR_CODE } } };
  await bank.fault('fetchDashboardTmv', 400, { body: stopped });
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await expect(page.getByText('This request was stopped')).toBeVisible();
  await expect(page.getByText('care@plenvia.example')).toBeVisible();
  await page.getByText('Okay', { exact: true }).click();
  await expect(page.getByText('This request was stopped')).toHaveCount(0);

  await phone.device('advanceClock', 300_001);
  await bank.fault('loginWithMpin', 400, { body: stopped });
  await phone.typeMpin();
  await expect(page.getByText('This request was stopped')).toBeVisible();
  await expect(page.getByText('Stopped', { exact: true })).toHaveCount(0);
  await page.getByText('Okay', { exact: true }).click();
  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();
});

test('Hindi survives a restart, and is sent to the bank as the locale', async ({ phone, page, bank }) => {
  await phone.start('FULL');
  await expect(page.getByText('Enter mPIN')).toBeVisible();
  await page.evaluate(() => localStorage.setItem('plenvia\\selectedAppLocale', '"hi"'));
  const asked: string[] = [];
  page.on('request', request => {
    if (request.url().includes('/api/User')) asked.push(request.headers().locale);
  });
  await page.reload();
  await expect(page.getByText('mPIN डालें')).toBeVisible();
  await expect(page.getByText('Enter mPIN')).toHaveCount(0);
  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'डिस्कवर' })).toBeVisible();
  expect(new Set(asked)).toEqual(new Set(['hi_lv']));
  expect(await bank.calls('loginWithMpin')).toHaveLength(1);
});
