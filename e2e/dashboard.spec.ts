import type { Locator } from '@playwright/test';
import { expect, test } from './phone';

const fundsValue = 'dashboard_flow_top_holding_type_card_valuecommon.mutual_fund';
const fundsMask = 'dashboard_flow_top_holding_type_card_masked_valuecommon.mutual_fund';
const startDeposit = 'dashboard_flow_top_holding_type_card_start_investing_btndashboard.deposits';

test('the dashboard makes each call once, and shows every figure', async ({ phone, page, bank }) => {
  await phone.signIn('FULL');
  await expect(page.getByTestId('dashboard_flow_total_market_value')).toHaveText('₹19,99,985.22');
  await expect(page.getByTestId(fundsValue)).toHaveText('₹12.84 L');
  await expect(page.getByTestId('dashboard_bank_balance_amount')).toHaveText('₹1.84 L');
  // The debt funds and the deposits.
  await expect(page.getByTestId('asset_label_0')).toHaveText('Debt');
  await expect(page.getByTestId('asset_value_0')).toHaveText('50.96%');
  expect(await phone.accessibilityViolations()).toEqual([]);
  for (const call of ['fetchDashboardTmv', 'fetchDashboardTopLevelData', 'fetchBankBalance', 'getChildren']) {
    expect(await bank.calls(call), call).toHaveLength(1);
  }
});

test('a hidden balance stays hidden after a restart, and invitations stay visible', async ({
  phone,
  page,
}) => {
  await phone.signIn('KYC');
  await page.getByTestId('dashboard_flow_eye_icon').click();
  for (let start = 0; start < 2; start++) {
    await expect(page.getByTestId(fundsMask)).toHaveText('*****');
    await expect(page.getByTestId('dashboard_flow_total_market_value')).toHaveText('*****');
    await expect(page.getByTestId('dashboard_bank_balance_amount')).toHaveText('*****');
    await expect(page.getByTestId(startDeposit)).toHaveText('Start Investing');
    await expect(page.getByText('2,04,575')).toHaveCount(0);
    await page.reload();
    await phone.typeMpin();
  }
});

test.describe('on a computer', () => {
  test.use({ viewport: { width: 1280, height: 900 } });

  test('the dashboard fits into the phone-sized frame', async ({ phone, page }) => {
    await phone.signIn('FULL');
    const end = async (item: Locator) => (await item.boundingBox())!.x + (await item.boundingBox())!.width;
    const frame = await end(page.locator('body'));
    for (const name of ['See All', 'Analytics']) {
      expect(await end(page.getByText(name, { exact: true }).first()), name).toBeLessThanOrEqual(frame);
    }
  });
});

test('a day of the calendar opens its plans', async ({ phone, page }) => {
  await phone.signIn('FULL');
  // Late replies shift the content below them.
  await page.waitForLoadState('networkidle');
  await phone.settle();
  await page.getByTestId('sip_calendar_date_label_5_blue').click();
  await expect(page.getByText('SIP details for 5th of every month')).toBeVisible();
  await expect(page.getByTestId('date_details_fund_name0')).toContainText('Coromandel Mid Cap');
  await expect(page.getByTestId('date_details_folio_value0')).toHaveText('New');
  await expect(page.getByTestId('date_details_amount_value1')).toHaveText('₹5,000');
  await page.getByText('Okay').click();
  await expect(page.getByText('SIP details for')).toHaveCount(0);
});

test('a family request stays if the bank refuses the answer, and goes once it is accepted', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('SELLER');
  const accept = page.getByTestId('pending_request_user_accept_btn');
  await bank.fault('approveRejectFamilyRequest', 400, {
    body: { error: { message: 'This request has expired.' } },
  });
  await expect(accept).toBeVisible();
  await phone.settle();
  await accept.click();
  await expect(page.getByText('This request has expired.')).toBeVisible();
  await accept.click();
  await expect(page.getByText('Pending Family Request')).toHaveCount(0);
  const answers = (await bank.calls('approveRejectFamilyRequest')).map(({ body }) => body);
  expect(answers).toEqual([
    expect.objectContaining({ isApproved: true }),
    expect.objectContaining({ isApproved: true }),
  ]);
});

test('nothing is shown as empty while the bank fails, and the figures appear after retries', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('FULL');
  await expect(page.getByText('Transactions in process')).toBeVisible();
  for (const path of ['fetchDashboardTmv', 'fetchDashboardTopLevelData', 'getChildren']) {
    await bank.fault(path, 500, { times: 4 });
  }
  await page.reload();
  await phone.typeMpin();
  await expect(page.getByText('Your Family Wealth')).toBeVisible();
  await page.waitForTimeout(1000);
  for (const empty of ['+ Add Member', 'Start your SIP', 'Start Investing']) {
    await expect(page.getByText(empty)).toHaveCount(0);
  }
  await phone.afterRetries(async () => {
    await expect(page.getByText('Transactions in process')).toBeVisible({ timeout: 500 });
    await expect(page.getByTestId('dashboard_flow_total_market_value')).toHaveText('₹19,99,985.22', {
      timeout: 500,
    });
  });
});

test('“Try Again” retries at once', async ({ phone, page, bank }) => {
  await bank.fault('fetchDashboardTopLevelData', 500, { times: 4 });
  await phone.signIn('FULL');
  // Without this press, the app would take fifteen seconds.
  const button = page.getByText('Try Again', { exact: true });
  await button.waitFor();
  await expect(async () => {
    if (await button.isVisible()) await button.click({ timeout: 300 });
    await expect(page.getByText('Transactions in process')).toBeVisible({ timeout: 300 });
  }).toPass({ timeout: 10_000 });
});

test('a missing balance can be refreshed three times', async ({ phone, page, bank }) => {
  await bank.fault('fetchBankBalance', 200, { body: { bankBalance: null }, times: 9 });
  await phone.signIn('EMPTY');
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  const refresh = page.getByTestId('dashboard_bank_balance_refresh_btn');
  const failed = page.getByText('We’re unable to fetch your balance at the moment');
  for (const calls of [2, 3, 4]) {
    await expect(failed).toHaveCount(0);
    await refresh.click();
    await expect.poll(async () => (await bank.calls('fetchBankBalance')).length).toBe(calls);
  }
  await expect(failed).toBeVisible();
  await expect(refresh).toBeDisabled();
});

test('advisory customers can’t use the cart', async ({ phone, page }) => {
  await phone.signIn('ADVISORY');
  await page.getByTestId('dashboard_flow_header_cart_icon').click();
  await expect(page.getByText('Dear Customer')).toBeVisible();
});

test('the birthday greeting shows only once', async ({ phone, page }) => {
  await phone.signIn('BIRTHDAY');
  await expect(page.getByText('Happy Birthday Arjun')).toBeVisible();
  await page.getByText('Thanks').click();
  await expect(page.getByText('Happy Birthday Arjun')).toHaveCount(0);
  await page.reload();
  await phone.typeMpin();
  await expect(page.getByTestId('dashboard_flow_user_label')).toHaveText('🎂 Hey, Arjun');
  await page.waitForTimeout(700);
  await expect(page.getByText('Happy Birthday Arjun')).toHaveCount(0);
});

test.describe('by touch', () => {
  test.use({ viewport: { width: 420, height: 800 }, hasTouch: true, isMobile: true });

  test('the header scrolls away, the tabs stay and can be swiped, and each one keeps its scroll position', async ({
    phone,
    page,
  }) => {
    await phone.signIn('FULL');
    await expect(page.getByText('Asset Allocation')).toBeVisible();
    const touch = await page.context().newCDPSession(page);
    const swipe = async (x: number, y: number, from = 700) => {
      const start = { x: x < 0 ? 380 : x > 0 ? 40 : 210, y: from };
      const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
        touch.send('Input.dispatchTouchEvent', { type, touchPoints });
      await send('touchStart', [start]);
      for (let step = 1; step <= 10; step++) {
        await send('touchMove', [{ x: start.x + (x * step) / 10, y: start.y + (y * step) / 10 }]);
        await page.waitForTimeout(16);
      }
      await send('touchEnd', []);
      await page.waitForTimeout(500);
    };
    const tab = (name: string) => page.getByRole('tab', { name });

    // Pulling the page down doesn't reload it.
    await swipe(0, 500, 200);
    await expect(tab('Overview')).toBeVisible();

    await swipe(0, -500);
    await swipe(0, -300);
    expect((await tab('Overview').boundingBox())?.y).toBeLessThan(10);

    // Starts beside the goals' cards, which can be swiped themselves.
    const allocation = page.getByText('Product Allocation');
    await allocation.scrollIntoViewIfNeeded();
    const place = async () => (await allocation.boundingBox())?.y;
    const before = await place();
    await swipe(-300, 0, before);
    await expect(tab('Nestoras')).toHaveAttribute('aria-selected', 'true');
    expect((await tab('Overview').boundingBox())?.y).toBeLessThan(10);
    await expect(allocation).toBeHidden();

    await swipe(300, 0, 400);
    await expect(tab('Overview')).toHaveAttribute('aria-selected', 'true');
    expect(await place()).toBeCloseTo(before!, 0);
  });
});

test('a mouse can drag a row of cards, which presses none of them', async ({ phone, page }) => {
  await phone.signIn('FULL');
  const card = page.getByText('Your Family Wealth');
  await phone.settle();
  const { x, y } = (await card.boundingBox())!;
  await page.mouse.move(x + 150, y);
  await page.mouse.down();
  await page.mouse.move(x + 20, y, { steps: 4 });
  await page.mouse.up();
  expect((await card.boundingBox())!.x).toBeCloseTo(x - 130, 0);
  await phone.settle();
  expect(await phone.currentRoute()).toContain('dashboard_home');
  await card.click();
  await expect.poll(() => phone.currentRoute()).toContain('family');
});
