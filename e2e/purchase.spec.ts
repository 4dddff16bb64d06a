import { expect, test } from './phone';
import { ROUTE_PARAMS } from './routes';

test('a customer finds a fund, sets the amount and the date, and adds it to the cart only once', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('FULL');
  await phone.device('open', 'diy_journey', { screen: 'filter' });
  await expect(page.getByTestId('diy_mutual_fund_list_item0')).toBeVisible();
  await phone.device('advanceClock', 300);
  await page.getByTestId('home_header_search_icon').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('flexi cap');
  await expect(page.getByTestId('diy_mutual_fund_list_item_instrument_name0')).toContainText('Flexi Cap');
  expect(await phone.accessibilityViolations()).toEqual([]);
  await page.getByTestId('diy_add_to_cart_text_0').click();

  await page.getByLabel('SIP Amount').fill('2500');
  await expect(page.getByText('Rupees Two Thousand Five Hundred Only')).toBeVisible();
  await phone.device('advanceClock', 300);
  await page.getByRole('button', { name: 'SIP Start Date' }).click();
  await page.getByRole('radio', { name: '15', exact: true }).click();
  await page.getByText('Done', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'SIP Start Date' })).toContainText('15th');
  expect(await phone.accessibilityViolations()).toEqual([]);

  await bank.fault('addToCart', undefined, { delayMs: 700 });
  await page.getByText('Add to cart', { exact: true }).dblclick();
  await expect(page.getByText('Scheme added to Investment cart')).toBeVisible();
  await expect(page.getByTestId('diy_add_to_cart_text_0')).toBeVisible();
  expect(await bank.calls('addToCart')).toHaveLength(1);
});

test('a small iPhone’s browser shows the button below the days of a SIP', async ({ phone, page }) => {
  await page.setViewportSize({ width: 375, height: 553 });
  await phone.signIn('FULL');
  await phone.device('open', 'sip_amount_add_to_cart', ROUTE_PARAMS.sip_amount_add_to_cart);
  await page.getByRole('button', { name: 'SIP Start Date' }).click();
  await expect(page.getByRole('button', { name: 'Done' })).toBeInViewport({ ratio: 0.95 });
});
