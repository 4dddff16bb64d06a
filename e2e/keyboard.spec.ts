import type { Page, ViewportSize } from '@playwright/test';
import { expect, test } from './phone';

// A small phone. Its keyboard takes up half of the page.
const PAGE = { width: 360, height: 536 };
const BESIDE_KEYBOARD = { width: 360, height: 276 };
test.use({ viewport: PAGE, hasTouch: true });

/** Opens or closes the keyboard, and waits until the page has adapted to it. */
async function moveKeyboard(page: Page, size: ViewportSize) {
  await page.setViewportSize(size);
  await page.evaluate(() => new Promise(resolve => setTimeout(resolve, 600)));
}

test('the button stays above the keyboard', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'auth', { screen: 'cnuNominee' });
  const address = page.getByLabel('Address line 2');
  await address.click();
  await moveKeyboard(page, BESIDE_KEYBOARD);
  await expect(address).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: 'Add Nominee' })).toBeInViewport({ ratio: 1 });
});

test('when the keyboard closes, a form stays where the customer has scrolled it', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'auth', { screen: 'cnuNominee' });
  await page.getByLabel("Nominee's Name").click();
  await moveKeyboard(page, BESIDE_KEYBOARD);
  const pan = page.getByLabel('PAN');
  await pan.scrollIntoViewIfNeeded();
  // The phone's Back button closes the keyboard. The field keeps the focus.
  await moveKeyboard(page, PAGE);
  await expect(pan).toBeInViewport({ ratio: 1 });
});

test('a tall header and footer leave room for the field above the keyboard', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'fd_journey');
  const amount = page.getByLabel('Investment Amount');
  await amount.click();
  await moveKeyboard(page, BESIDE_KEYBOARD);
  await expect(amount).toBeInViewport({ ratio: 1 });

  // The button is further down, and stays in view when the keyboard gets a little lower.
  const button = page.getByRole('button', { name: 'Continue' });
  await button.scrollIntoViewIfNeeded();
  await moveKeyboard(page, { ...BESIDE_KEYBOARD, height: 290 });
  await expect(button).toBeInViewport({ ratio: 1 });
});

test('on a wide phone, the tallest header leaves room for the field too', async ({ phone, page }) => {
  await page.setViewportSize({ width: 412, height: 604 });
  await phone.signIn('FULL');
  await phone.device('open', 'goal_planning', { screen: 'goal_plan' });
  await page.getByRole('button', { name: 'Dream Car' }).click();
  await page.getByRole('radio', { name: 'Sedan' }).click();
  await page.getByTestId('goal_flow_create_goal_screen_set_goal_btn').click();
  await page.getByRole('button', { name: 'With Plenvia analysts' }).click();
  const amount = page.getByRole('textbox', { name: 'Monthly SIP' });
  await amount.click();
  await page.setViewportSize({ width: 412, height: 344 });
  // Phones' browsers do this themselves when the keyboard opens.
  await amount.scrollIntoViewIfNeeded();
  await expect(amount).toBeInViewport({ ratio: 1 });
});

test('the button stays above a keyboard that opens with the page', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'auth', { screen: 'ChangeMPin' });
  await expect(page.getByLabel('mPIN', { exact: true })).toBeFocused();
  await moveKeyboard(page, BESIDE_KEYBOARD);
  await expect(page.getByRole('button', { name: 'Continue' })).toBeInViewport({ ratio: 1 });
});

test('a keyboard that closes only for a moment leaves room for the next field', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'auth', { screen: 'cnuNominee' });
  await page.getByLabel("Nominee's Name").click();
  await moveKeyboard(page, BESIDE_KEYBOARD);
  await phone.device('open', 'fd_journey');
  const amount = page.getByLabel('Investment Amount');
  await amount.focus();
  await page.setViewportSize(PAGE);
  await phone.settle();
  await moveKeyboard(page, BESIDE_KEYBOARD);
  await expect(amount).toBeInViewport({ ratio: 1 });
});

test('without a keyboard, a phone held across shows the tabs', async ({ phone, page }) => {
  await page.setViewportSize({ width: 740, height: 304 });
  await phone.signIn('FULL');
  await expect(page.getByRole('tab', { name: 'More' })).toBeInViewport({ ratio: 1 });
});

test('sheets are as high as the page allows after the keyboard has closed', async ({ phone, page }) => {
  await page.setViewportSize(BESIDE_KEYBOARD);
  await phone.signIn('FULL');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.setViewportSize(PAGE);
  await page.getByText('Preferred Language').click();
  await expect(page.getByText('हिन्दी')).toBeInViewport({ ratio: 1 });
});

test('a list that opens from a form with an open keyboard reaches the lower edge afterwards', async ({
  phone,
  page,
}) => {
  await phone.signIn('FULL');
  await phone.device('open', 'auth', { screen: 'cnuNominee' });
  await page.setViewportSize(BESIDE_KEYBOARD);
  await page.getByText('Relationship with You').click();
  const sister = page.getByRole('radio', { name: 'Sister' });
  await expect(sister).toBeVisible();
  await page.setViewportSize(PAGE);
  await expect(sister).toBeInViewport({ ratio: 1 });
});

test('the keyboard stays open until the finger has pressed the button', async ({ phone, page, bank }) => {
  await bank.putIntoCart('FULL', [{ fund: 'Harbour Liquid', amount: 10_000 }]);
  await phone.signIn('FULL');
  await phone.device('open', 'diy_journey', { screen: 'investment_cart_list' });
  await page.getByRole('checkbox', { name: /^Assisted/ }).click();
  const code = page.getByLabel('Employee Code');
  await code.fill('A123');

  const { x, y } = (await page.getByRole('button', { name: 'Place Order' }).boundingBox())!;
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: [{ x: x + 9, y: y + 9 }],
  });
  await expect(code).toBeFocused();
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(code).not.toBeFocused();
});
