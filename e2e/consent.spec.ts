import { expect, type Phone, test } from './phone';

/** Opens the digital passbook at the step that the customer has reached. */
async function openPassbook(phone: Phone, screen: string) {
  await phone.device('pushTap', { data: { screen: 'diverudiraz' } });
  // Waits in real time: advancing the clock would bring the app closer to its idle lock.
  await expect.poll(() => phone.currentRoute(), { timeout: 60_000 }).toContain('diverudiraz');
  await expect(async () => {
    await phone.device('advanceClock', 4000);
    expect(await phone.currentRoute()).toBe(`diverudiraz - ${screen}`);
  }).toPass();
}

/** Confirms the customer's phone number at the account aggregator. */
async function verifyPhoneNumber({ page, device }: Phone) {
  await expect(async () => {
    await device('advanceClock', 500);
    await page.getByTestId('checkbox').click({ timeout: 500 });
    await expect(page.getByTestId('sendOtp')).toBeEnabled({ timeout: 500 });
  }).toPass();
  await page.getByTestId('sendOtp').click();
  await page.getByTestId('verifyOtp').fill('123456');
  await page.getByTestId('verifyOTPBtn').click();
}

test('accounts can be added to the passbook after a lost connection and an expired token', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('FULL');
  await openPassbook(phone, 'sdk_home');
  await expect(page.getByText('2 Savings A/c')).toBeVisible();
  expect(await phone.accessibilityViolations()).toEqual([]);
  await page.getByText('+ Add New').first().click();
  await verifyPhoneNumber(phone);
  await expect(page.getByText('Consent Details')).toBeVisible();
  await bank.closeSockets();
  await expect(page.getByText('Session Expired!')).toBeVisible();
  await page.getByText('Go Back').click();
  await expect.poll(phone.currentRoute).toBe('diverudiraz - sdk_home');

  await page.getByText('+ Add New').first().click();
  await verifyPhoneNumber(phone);
  const confirm = page.getByTestId('bottomButtons_primaryButton');
  await expect(confirm).toBeDisabled();
  // Tab moves the focus to the terms, which scrolls them into view. They have to be seen first.
  await page.getByRole('button', { name: "Can't see all your accounts?" }).press('Tab');
  await expect(confirm).toBeEnabled();
  await bank.fault('onboard', 401);
  expect(await phone.accessibilityViolations()).toEqual([]);
  // A double press: the second one must not hit what appears in the button's place.
  await confirm.dblclick({ delay: 100 });
  await expect(page.getByTestId('account_2_status')).toHaveText('SUCCESS');
  await expect
    .poll(async () => (await bank.calls('onboard')).map(({ status }) => status))
    .toEqual([401, 200]);
  // At the start, and after the report.
  await expect.poll(() => bank.calls('v3/dashboard')).toHaveLength(2);
  await page.getByText('Go to Dashboard').click();
  await expect(page.getByText('Sit back & relax. Account addition in progress')).toBeVisible();
  await expect(page.getByText('4 Savings A/c')).toBeVisible();
  expect(await bank.calls('v3/dashboard')).toHaveLength(3);
});

test('a first account is added through the second aggregator, once the customer agrees on its page', async ({
  phone,
  page,
  bank,
}) => {
  await bank.document('pellarSdk', { features: { equitiesLive: true, anumatiRedirection: true } });
  await phone.signIn('EMPTY');
  await openPassbook(phone, 'sdk_onboarding');
  await page.getByText('Register for DiverudIraz').click();
  for (const answer of ['Not now', 'I agree']) {
    await page.getByTestId('letsBeningBtn').click();
    await verifyPhoneNumber(phone);
    await page.getByText('Bank Accounts', { exact: true }).click();
    await page.getByTestId('next').click();
    await page.getByText('State Union Bank').click();
    await page.frameLocator('iframe').getByText(answer).click();
    await expect(page.frameLocator('iframe').getByText('Thank you')).toBeVisible();
    await phone.device('advanceClock', 3000);
    await expect(page.getByText('Select Your Bank')).toHaveCount(0);
    await expect(page.getByText('Session Expired!')).toHaveCount(0);
    if (answer === 'Not now') await expect(page.getByText('Return to Plenvia')).toBeVisible();
  }
  await expect.poll(phone.currentRoute).toBe('diverudiraz - sdk_consentStatus');
});
