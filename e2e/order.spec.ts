import { expect, test } from './phone';

test('the selected items of the cart are ordered only once, with a single OTP, and can be tracked', async ({
  phone,
  page,
  bank,
}) => {
  await bank.putIntoCart('FULL', [
    { fund: 'Northstar Bluechip', amount: 5000, day: 5 },
    { fund: 'Harbour Liquid', amount: 10_000 },
    { fund: 'Coromandel Mid Cap', amount: 7000 },
  ]);
  await phone.signIn('FULL');
  await phone.device('open', 'diy_journey', {
    screen: 'investment_cart_list',
    params: { flowFromDashboard: true },
  });
  await expect(page.getByText('1 SIP to Start')).toBeVisible();
  await phone.device('advanceClock', 300);
  expect(await phone.accessibilityViolations()).toEqual([]);
  await page.getByRole('checkbox', { name: /Coromandel/ }).click();
  const terms = page.getByRole('checkbox', { name: /Terms and Conditions/ });
  await terms.press('Space');
  await page.getByRole('button', { name: 'Accept' }).last().click();
  await expect(terms).toBeFocused();
  await page.getByTestId('diy_investment_cart_place_order_btn').click();
  await page.getByRole('button', { name: 'Skip' }).last().click();

  await expect(page.getByText('OTP Sent', { exact: true })).toBeVisible();
  expect(await phone.accessibilityViolations()).toEqual([]);
  await page.getByLabel('OTP', { exact: true }).fill('123456');
  await bank.fault('confirmCart', undefined, { delayMs: 2000 });
  await page.getByRole('button', { name: 'Verify' }).click();
  // The order has been sent, so Back must not lose its result.
  await phone.device('back');
  await expect(page.getByRole('status').filter({ hasText: 'Order Placed' })).toBeVisible();
  expect(await phone.accessibilityViolations()).toEqual([]);
  expect(await bank.calls('confirmCart')).toHaveLength(1);

  await phone.device('advanceClock', 300);
  await page.getByRole('button', { name: 'Track Order Status' }).click();
  await page.getByRole('link', { name: /For Lump Sum Orders/ }).click();
  await expect(page.getByText('Harbour Liquid Fund').first()).toBeVisible();
  await expect(page.getByText('₹7,000.00')).toHaveCount(0);
});

test('an order that the bank has placed just before its maintenance is reported after the next sign-in, but only once', async ({
  phone,
  page,
  bank,
}) => {
  await bank.putIntoCart('FULL', [{ fund: 'Harbour Liquid', amount: 10_000 }]);
  await phone.signIn('FULL');
  await phone.device('open', 'diy_journey', { screen: 'investment_cart_list' });
  await page.getByRole('checkbox', { name: /Terms and Conditions/ }).click();
  await page.getByRole('button', { name: 'Accept' }).last().click();
  await page.getByTestId('diy_investment_cart_place_order_btn').click();
  await page.getByRole('button', { name: 'Skip' }).last().click();
  await page.getByLabel('OTP', { exact: true }).fill('123456');
  await bank.document('maintenance', {
    isUnderMaintenance: true,
    underMaintenancePeriod: { startTime: { seconds: 0 }, endTime: { seconds: 4e9 } },
  });
  await bank.fault('confirmCart', 503, { isDone: true });
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect(page.getByText('It’s not you, it’s us')).toBeVisible();
  await phone.device('advanceClock', 3000);

  await page.getByRole('button', { name: 'Try Again' }).click();
  await phone.typeMpin();
  await expect(page.getByText('Taking longer than usual')).toBeVisible();
  await phone.device('advanceClock', 3000);
  await page.reload();
  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
  await phone.device('advanceClock', 500);
  await phone.settle();
  await expect(page.getByText('Taking longer than usual')).toHaveCount(0);
});

test('with reduced motion, a double press on "Accept" doesn’t also place the order', async ({
  phone,
  page,
  bank,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await bank.putIntoCart('BIRTHDAY', [{ fund: 'Harbour Liquid', amount: 5000 }]);
  await phone.signIn('BIRTHDAY');
  await phone.device('open', 'diy_journey', { screen: 'investment_cart_list' });
  const terms = page.getByRole('checkbox', { name: /Terms and Conditions/ });
  await terms.click();
  await page.getByRole('button', { name: 'Accept' }).last().dblclick({ delay: 20 });
  await expect(terms).toBeChecked();
  await expect(page.getByRole('button', { name: 'Place Order' })).toBeEnabled();
  await phone.settle();
  expect(await bank.calls('fetchTransactionGroups')).toEqual([]);
});

// Animations must never re-render the app: a screen that takes longer than a frame to render would never appear.
test('a large cart opens over a page that is full of animations', async ({ phone, page, bank }) => {
  const orders = Array.from({ length: 60 }, (_, index) => ({ fund: 'Gilt', amount: 5000 + index }));
  await bank.putIntoCart('BIG', orders);
  await phone.signIn('BIG');
  await phone.device('open', 'diy_journey', { screen: 'investment_cart_list' });
  await expect(page.getByText('60 Lump sum to Buy')).toBeVisible();
});
