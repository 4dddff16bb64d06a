import { linkHosts } from '../src/core/bankConfig';
import { expect, test } from './phone';

const web = `https://${linkHosts[0]}/`;
const DEPOSITS = `${web}deposits/1`;
const deposits = 'fd_journey - fd_dashboard';

test('a link that starts the app waits for the MPIN, and opens only once', async ({ phone, page, bank }) => {
  await page.goto(`${bank.url}/deposits/1?phone=FULL`);
  await phone.typeMpin();
  await expect.poll(() => phone.currentRoute()).toBe(deposits);

  await page.reload();
  await phone.typeMpin();
  await expect.poll(() => phone.currentRoute()).toMatch('landing - dashboard');
});

test('a link to the locked app opens nothing until the MPIN is entered', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('advanceClock', 300_001);
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await phone.device('openLink', DEPOSITS);
  await phone.device('openLink', 'plenvia://set_goals');
  await phone.device('openLink', DEPOSITS);
  await phone.device('back');
  await expect.poll(() => phone.currentRoute()).toBe('signInMpin');

  await phone.typeMpin();
  await expect.poll(() => phone.currentRoute()).toBe(deposits);
});

test('a link opens at once for a signed-in customer, and Back works as usual after it', async ({
  phone,
  page,
}) => {
  await phone.signIn('FULL');
  await phone.device('openLink', DEPOSITS);
  await expect.poll(() => phone.currentRoute()).toBe(deposits);
  await phone.device('openLink', 'https://elsewhere.example/set_goals');
  await phone.device('openLink', 'plenvia://set_goals');
  await expect.poll(() => phone.currentRoute()).toBe('goal_planning - goal_plan');

  await phone.device('openLink', `${web}mutualFund`);
  await page.getByTestId('diy_add_to_cart_text_0').click();
  await expect.poll(() => phone.currentRoute()).toBe('sip_amount_add_to_cart');
  await expect(page.getByTestId('addCartKey')).toBeVisible();
  await phone.device('back');
  await expect.poll(() => phone.currentRoute()).toBe('diy_journey - filter');
});

test('a link opens at once during a change of the MPIN, and cancels the change', async ({ phone }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'auth', { screen: 'ChangeMPin' });
  await expect.poll(() => phone.currentRoute()).toBe('auth - ChangeMPin');
  await phone.device('openLink', DEPOSITS);
  await expect.poll(() => phone.currentRoute()).toBe(deposits);
  // As long as that page is open below, the app takes a first MPIN for a changed one.
  const { routes } = (await phone.device('routes')) as { routes: { name: string }[] };
  expect(routes.map(({ name }) => name)).not.toContain('auth');
});

test('a link takes guests to the sign-up, unless everybody may see its screen', async ({
  phone,
  page,
  bank,
}) => {
  await bank.phoneEvent('FULL', 'withoutMpin');
  await page.goto(`${bank.url}/deposits/1?phone=FULL`);
  await expect.poll(() => phone.currentRoute()).toBe('auth - signUp');

  await page.goto(`${bank.url}/set_goals?phone=FULL`);
  await expect.poll(() => phone.currentRoute()).toBe('goal_planning - goal_plan');
});
