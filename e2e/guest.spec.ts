import type { Page } from '@playwright/test';
import type { SandboxBank } from './bank';
import { expect, type Phone, test } from './phone';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('the introduction advances by itself, and a swipe doesn’t change which slide comes next', async ({
  phone,
  page,
}) => {
  await phone.start('NEW');
  const slide = (title: string) => page.getByText(title, { exact: true });
  await expect(slide('Invest and grow with Plenvia')).toBeInViewport();
  const turnTo = async (title: string) => {
    await phone.device('advanceClock', 3500);
    await expect(slide(title)).toBeInViewport({ ratio: 1 });
    // The test's clock may jump, but in real life a slide always stops long before the next one is due.
    await page.waitForTimeout(300);
  };
  await turnTo('Bank on us');
  await turnTo('Commitment and discipline make investing a success');
  await slide('Invest and grow with Plenvia').evaluate(element => element.scrollIntoView());
  await expect(slide('Invest and grow with Plenvia')).toBeInViewport({ ratio: 1 });
  await turnTo('We’ll keep you ahead');
  await turnTo('Supercharge your financial decisions');
  await turnTo('Invest and grow with Plenvia');
});

test('a slide that was still moving when the sign-up opened is in place after Back', async ({
  phone,
  page,
}) => {
  await phone.start('NEW');
  await expect(page.getByText('Sign Up/Log In')).toBeVisible();
  await page.route('**/*.js', () => {});
  // This is the slide that would come next anyway, so a slow machine doesn't matter.
  const title = page.getByText('Bank on us', { exact: true });
  const signUp = await page.getByText('Sign Up/Log In').elementHandle();
  await title.evaluate(async (element, button) => {
    element.scrollIntoView();
    await new Promise(resolve => setTimeout(resolve, 50));
    (button as HTMLElement).click();
  }, signUp);
  await expect.poll(() => phone.currentRoute()).toContain('auth');
  // The browser reports the end of scrolling a tenth of a second later.
  await page.waitForTimeout(200);
  await phone.device('back');
  await expect(title).toBeInViewport({ ratio: 1 });
  // Checked at once, since the next turn would correct a wrong slide.
  expect(await page.locator('[aria-hidden=true]', { has: title }).count()).toBe(0);
});

test('a guest who starts to invest has to set a risk profile first', async ({ phone, page }) => {
  await phone.start('NEW');
  await page.getByText('Explore the app').click();
  await expect(tab(page, 'Discover')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'More')).toBeVisible();
  await tab(page, 'Dashboard').click();
  await expect(page.getByTestId('pre_login_dashboard_title')).toHaveText('No Investments');
  await page.getByText('Start Investing').click();
  await expectRoute(phone, 'risk_profile');

  await phone.device('back');
  await phone.device('set', { savedRiskProfile: { id: 3, name: 'Moderate' } });
  await page.getByText('Start Investing').click();
  await expectRoute(phone, 'diy_journey');
});

test('a guest’s plan continues in the account that they sign in to', async ({ phone, page, bank }) => {
  const press = (name: string) => page.getByRole('button', { name }).last().click();
  await phone.start('NEW');
  await page.getByText('Explore the app').click();
  await page.getByText('View more / create your own').click();
  await press('Dream Car');
  await press('Create Nestora');
  await press('With Plenvia analysts');
  // The screen behind has a button with the same name.
  await expect(page.getByText(/^Select your investment profile/)).toBeVisible();
  await press('Set Investment Profile');
  await press('Next');
  await press('Confirm');
  await page.getByRole('checkbox', { name: /calculators/ }).click();
  await press('Continue');
  await page.getByRole('checkbox', { name: /I accept/ }).click();
  await press('Accept');
  await press('Place Order');

  await phone.confirmPhoneNumber('9000000002');
  await press('Proceed');
  await page.frameLocator('iframe').getByText('Yes, it is me').click();
  await phone.typeMpin();
  await expectRoute(phone, 'review_investment_basket');
  await expect(page.getByText('SIPs to Start').first()).toHaveText('4 SIPs to Start');
  expect(await bank.calls('createNewGoalForAccount')).toMatchObject([
    { path: expect.stringContaining('/5002/'), body: { name: 'Dream Car', targetAmount: 1_000_000 } },
  ]);

  // The choice is in the customer's account now, so it isn't offered again.
  await phone.device('back');
  await unlock(phone);
  await expectRoute(phone, 'security_tips');
  expect(await bank.calls('createNewGoalForAccount')).toHaveLength(1);
});

test('customers who are new to the bank see the dashboard for guests', async ({ phone, page }) => {
  await phone.signIn('NTB');
  await tab(page, 'Dashboard').click();
  await expect(page.getByTestId('pre_login_dashboard_title')).toBeVisible();
});

const FULL_PHONE = 9101;
const EMPTY_PHONE = 9102;

/** Saves a guest's choice in the same way as the list of funds: a record at the bank, and a flag in the app. */
async function choose(
  bank: SandboxBank,
  phone: Phone,
  userData: object,
  flags: object = { preLoginId: 1 },
  deviceId = FULL_PHONE,
) {
  await fetch(`${bank.url}/api/UserManagement/PreLoginUser/savePreLoginData`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ deviceId, userData }),
  });
  await phone.device('set', flags);
}

const LUMP_SUM = { modeOfTransaction: 1, transactionTypeId: 1, transactionSubType: 1, totalAmount: 5000 };
const funds = (...ids: number[]) => ({
  MFBuy: { cartItems: ids.map(instrumentId => ({ instrumentId, ...LUMP_SUM })) },
});

async function unlock(phone: Phone) {
  await phone.device('advanceClock', 300_001);
  await phone.typeMpin();
}

const expectRoute = (phone: Phone, route: string) => expect.poll(() => phone.currentRoute()).toContain(route);

test('funds chosen before the sign-in are added to the cart only once, each to its own folio', async ({
  phone,
  page,
  bank,
}) => {
  const [held, other] = [1003, 1026];
  await phone.start('FULL');
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await choose(bank, phone, funds(held, other));
  await phone.typeMpin();
  await expectRoute(phone, 'diy_journey');
  const [{ body }] = await bank.calls('addToCart');
  expect(body).toMatchObject({
    cartItems: [
      { instrumentId: held, serviceProviderAccountId: expect.any(Number) },
      { instrumentId: other, serviceProviderAccountId: null },
    ],
  });

  // The choice is cleared once the funds are in the cart. Then one of them is chosen again.
  await expect.poll(async () => (await bank.calls('savePreLoginData')).length).toBe(2);
  await choose(bank, phone, funds(held));
  await unlock(phone);
  await expect(page.getByText(/already exists in your investment cart/)).toBeVisible();
  await page.getByText('Okay', { exact: true }).click();
  await expectRoute(phone, 'diy_journey');
  expect(await bank.calls('addToCart')).toHaveLength(1);

  // From there, Back leads to the tabs.
  await phone.device('back');
  await expect(tab(page, 'Discover')).toBeVisible();
});

test('a choice is kept while the bank can’t be reached, and its goal is created only once', async ({
  phone,
  page,
  bank,
}) => {
  const dates = { startDate: '2027-01-13', endDate: '2032-01-13' };
  const goalParamData = { name: 'Dream Car', targetAmount: 500_000, goalCategoryId: 20, type: 2, ...dates };
  await phone.start('FULL');
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await choose(
    bank,
    phone,
    { ...funds(1001), selectedGoal: { goalIconId: 1, name: 'Dream Car' } },
    { preLoginId: 1, goalParamData },
  );
  await bank.fault('addToCart', 503);
  await phone.typeMpin();
  await expect(page.getByText(/while adding the items to the cart/)).toBeVisible();
  await expect(tab(page, 'Discover')).toHaveAttribute('aria-selected', 'true');

  await unlock(phone);
  await expectRoute(phone, 'diy_journey');
  expect(await bank.calls('createNewGoalForAccount')).toHaveLength(1);
});

test('a choice that no longer exists leads to the tabs, and isn’t loaded again', async ({
  phone,
  page,
  bank,
}) => {
  await phone.start('FULL');
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await choose(bank, phone, { MFBuy: {} });
  await phone.typeMpin();
  await expect(page.getByText(/while adding the items to the cart/)).toBeVisible();
  await expect(tab(page, 'Discover')).toHaveAttribute('aria-selected', 'true');
  const reads = (await bank.calls('fetchPreLoginUsers')).length;
  await unlock(phone);
  await expect(tab(page, 'Dashboard')).toHaveAttribute('aria-selected', 'true');
  expect(await bank.calls('fetchPreLoginUsers')).toHaveLength(reads);
});

test('funds wait for a missing risk profile, and Back from it opens the tabs', async ({
  phone,
  page,
  bank,
}) => {
  await phone.start('EMPTY');
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await choose(bank, phone, funds(1001), { preLoginId: 1 }, EMPTY_PHONE);
  await phone.typeMpin();
  await expectRoute(phone, 'risk_profile');
  await phone.device('back');
  await expect(tab(page, 'Discover')).toBeVisible();

  await unlock(phone);
  await expectRoute(phone, 'risk_profile');
  await phone.device('set', { savedRiskProfile: { id: 3, name: 'Moderate' } });
  await phone.device('back');
  await expectRoute(phone, 'diy_journey');
  expect(await bank.calls('addToCart')).toHaveLength(1);
});
