import { expect, test } from './phone';

const HEIGHT = 48;

test('the phone’s own buttons at the bottom of the screen cover none of the app’s', async ({
  phone,
  page,
  context,
}) => {
  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: HEIGHT } });
  await phone.signIn('FULL');
  const spaceBelow = (name: string) =>
    expect.poll(() =>
      page
        .getByRole('button', { name })
        .filter({ visible: true })
        .evaluate(button => innerHeight - button.getBoundingClientRect().bottom),
    );

  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Preferred Language').click();
  await spaceBelow('Confirm').toBeGreaterThanOrEqual(HEIGHT);
  await phone.device('open', 'diy_journey', { screen: 'investment_cart_list' });
  await spaceBelow('+Add Schemes').toBeGreaterThanOrEqual(HEIGHT);
  // Nor does the app leave room for them twice.
  await phone.device('open', 'dashboard_holdings', { screen: 'mutual_fund_holdings' });
  await spaceBelow('Invest More').toBe(HEIGHT);
  await phone.device('open', 'family_wealth');
  await spaceBelow('Add a Member').toBe(HEIGHT);
  await phone.device('pushTap', { data: { screen: 'diverudiraz' } });
  await expect(async () => {
    await phone.device('advanceClock', 4000);
    expect(await phone.currentRoute()).toBe('diverudiraz - sdk_home');
  }).toPass();
  await phone.device('open', 'diverudiraz', { screen: 'sdk_holdings_transactions' });
  await spaceBelow('Okay').toBeGreaterThanOrEqual(HEIGHT);
});

test('pages keep clear of the phone’s clock, and leave room for it only once', async ({
  phone,
  page,
  context,
}) => {
  const clock = 59;
  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: clock } });
  await phone.signIn('FULL');
  await phone.device('open', 'goal_planning', { screen: 'goal_plan' });
  const title = page.getByRole('heading', { name: 'Create Nestora' });
  await expect.poll(async () => (await title.boundingBox())?.y).toBeLessThan(clock + 30);

  const cartItems = Array.from({ length: 20 }, (_, i) => ({ validationMessage: `Reason ${i}` }));
  await phone.device('open', 'otp_confirmation', {
    params: { randomString: 'CART_ITEMS_REJECTED', confirmCart: { cartItems } },
  });
  const reason = page.getByText('Reason 0');
  await reason.evaluate(text => text.scrollIntoView());
  expect((await reason.boundingBox())?.y).toBeGreaterThanOrEqual(clock);
});
