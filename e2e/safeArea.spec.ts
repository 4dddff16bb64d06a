import { expect, test } from './phone';

/** The heights of the phone's clock and of its own buttons. */
const TOP = 59;
const BOTTOM = 48;

test.beforeEach(async ({ phone, page, context }) => {
  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: TOP, bottom: BOTTOM } });
  await phone.signIn('FULL');
});

test('the phone’s own buttons at the bottom of the screen cover none of the app’s', async ({
  phone,
  page,
}) => {
  const spaceBelow = (name: string) =>
    expect.poll(() =>
      page
        .getByRole('button', { name })
        .filter({ visible: true })
        .evaluate(button => innerHeight - button.getBoundingClientRect().bottom),
    );

  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Preferred Language').click();
  await spaceBelow('Confirm').toBeGreaterThanOrEqual(BOTTOM);
  await phone.device('open', 'diy_journey', { screen: 'investment_cart_list' });
  await spaceBelow('+Add Schemes').toBeGreaterThanOrEqual(BOTTOM);
  // Nor does the app leave room for them twice.
  await phone.device('open', 'dashboard_holdings', { screen: 'mutual_fund_holdings' });
  await spaceBelow('Invest More').toBe(BOTTOM);
  await phone.device('open', 'family_wealth');
  await spaceBelow('Add a Member').toBe(BOTTOM);
  await phone.device('pushTap', { data: { screen: 'diverudiraz' } });
  await expect(async () => {
    await phone.device('advanceClock', 4000);
    expect(await phone.currentRoute()).toBe('diverudiraz - sdk_home');
  }).toPass();
  await phone.device('open', 'diverudiraz', { screen: 'sdk_holdings_transactions' });
  await spaceBelow('Okay').toBeGreaterThanOrEqual(BOTTOM);
});

test('pages keep clear of the phone’s clock, and leave room for it only once', async ({ phone, page }) => {
  await phone.device('open', 'goal_planning', { screen: 'goal_plan' });
  const title = page.getByRole('heading', { name: 'Create Nestora' });
  await expect.poll(async () => (await title.boundingBox())?.y).toBeLessThan(TOP + 30);

  const cartItems = Array.from({ length: 40 }, (_, i) => ({ validationMessage: `Reason ${i}` }));
  await phone.device('open', 'otp_confirmation', {
    params: { randomString: 'CART_ITEMS_REJECTED', confirmCart: { cartItems } },
  });
  const reason = page.getByText('Reason 0');
  await reason.evaluate(text => text.scrollIntoView());
  expect((await reason.boundingBox())?.y).toBeGreaterThanOrEqual(TOP);

  // On the dashboard, the room for the clock lies over the last cards of the header.
  await phone.device('open', 'landing', { screen: 'dashboard' });
  const card = page.getByRole('button', { name: /^Your Family Wealth/ });
  const { height } = (await card.boundingBox())!;
  await card.click({ position: { x: 100, y: height - 5 } });
  await expect.poll(phone.currentRoute).toMatch(/^family_wealth/);
});
