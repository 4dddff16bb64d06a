import { expect, type Phone, test } from './phone';

const holdingTabId = (part: string) => `dashboard_flow_holding_tab_${part}`;

async function openTab(phone: Phone, owner: string, name: string) {
  await phone.signIn(owner);
  await phone.page.getByRole('tab', { name: 'Dashboard' }).click();
  await phone.page.getByRole('tab', { name }).click();
  await phone.settle();
}

test('shows holdings by product, and the funds that belong to no goal', async ({ phone, page }) => {
  await openTab(phone, 'FULL', 'Holdings');
  await expect(page.getByTestId(holdingTabId('card_market_valueMutual Funds'))).toHaveText('₹12,84,560.22');
  await expect(page.getByTestId(holdingTabId('card_gain_valueMutual Funds'))).toHaveText('+₹1,93,060.22');
  await expect(page.getByTestId(holdingTabId('card_invested_valueDeposit'))).toHaveText('₹4,60,000');
  await expect(page.getByTestId(holdingTabId('card_titleStocks and Bonds'))).toBeVisible();
  await expect(page.getByText('2 unmapped investments found')).toBeVisible();
  await page.getByText('Review', { exact: true }).click();
  await expect.poll(() => phone.currentRoute()).toContain('goal_detail');
});

test('customers without holdings are invited to invest', async ({ phone, page }) => {
  // Tall enough to show both cards above the offer that pops up in the corner.
  await page.setViewportSize({ width: 420, height: 1400 });
  await openTab(phone, 'EMPTY', 'Analytics');
  await expect(page.getByText('Currently, there are no analytics')).toBeVisible();
  await page.getByRole('tab', { name: 'Holdings' }).click();
  for (const [title, product, route] of [
    ['No Holdings in Mutual funds', 'Mutual Funds', 'diy_journey'],
    ['No Deposits', 'Deposit', 'fd_journey'],
  ]) {
    await expect(page.getByText(title)).toBeVisible();
    // A screen ignores taps for a moment after the customer returns. Playwright would then look for the button in the
    // next tab.
    await phone.device('advanceClock', 300);
    await page.getByTestId(holdingTabId(`no_data_image${product}`)).click();
    await expect.poll(() => phone.currentRoute()).toContain(route);
    await page.goBack();
  }
});

test('the open tab stays open when the phone is unfolded', async ({ phone, page }) => {
  await page.setViewportSize({ width: 240, height: 800 });
  await openTab(phone, 'FULL', 'Analytics');
  await page.setViewportSize({ width: 480, height: 800 });
  await phone.settle();
  await expect(page.getByRole('tab', { name: 'Analytics' })).toHaveAttribute('aria-selected', 'true');
});

test('analytics show the shares that the funds hold: by market cap, by sector and one by one', async ({
  phone,
  page,
}) => {
  await openTab(phone, 'FULL', 'Analytics');
  await page.getByTestId('pill_key').getByText('Equity').click();
  // Based on the funds' ₹12.84 L. Deposits contain no shares.
  const total = page.getByText('Equity Holdings').locator('..');
  await expect(total).toHaveText('Equity Holdings₹8.24 L(64.20%)');
  await page.getByTestId('dashboard_flow_eye_icon').click();
  await expect(total).toHaveText('Equity Holdings*****(64.20%)');
  await expect(page.getByText('Market Cap Distribution')).toBeVisible();
  await expect(page.getByText('Sector Allocation')).toBeVisible();

  await page.getByText('View All Securities Exposure').click();
  const sheet = page.getByLabel('bottom-sheet');
  await sheet.hover();
  await page.mouse.wheel(0, 5000);
  await expect(sheet.getByText('Rudraksh Electronics Ltd')).toBeInViewport();
});

for (const [tab, call, figure, claim] of [
  ['Holdings', 'fetchDashboardTmv', '₹12,84,560.22', 'No Holdings in Mutual funds'],
  ['Analytics', 'fetchUnderlyingHoldingingAnalytics', 'Category Allocation', 'Currently, there are no'],
]) {
  test(`${tab}: a failed load isn’t shown as an empty account`, async ({ phone, page, bank }) => {
    await bank.fault(call, 500, { times: 4 });
    await openTab(phone, 'FULL', tab);
    const first = page.getByText(new RegExp(`^(${figure}|${claim})`)).first();
    await phone.afterRetries(() => first.waitFor({ timeout: 500 }));
    await expect(first).toContainText(figure, { timeout: 1 });
  });
}
