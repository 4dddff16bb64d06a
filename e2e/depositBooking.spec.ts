import { expect, test } from './phone';

test('a fixed deposit is booked with a nominee, and appears in the list', async ({ phone, page }) => {
  const choose = async (field: string, choice: string) => {
    await page.getByTestId(field).click();
    await page.getByRole('radio', { name: choice, exact: true }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
  };
  await phone.signIn('FULL');
  // The list that the phone has loaded now is out of date after the booking.
  await phone.device('open', 'deposit');
  await expect(page.getByText('₹4,60,000.00')).toBeVisible();
  await phone.device('open', 'fd_journey');
  await page.getByLabel('Investment Amount').fill('12300');
  await page.getByText('18M @7.25%').click();
  await page.getByText('Add Now').click();
  expect(await phone.accessibilityViolations()).toEqual([]);
  await choose('payment_block_onmaturity_btn', 'Quarterly');
  await choose('interest_title_key2', 'Renew Principal');
  await page.getByRole('button', { name: 'Continue' }).click();

  // The nominee is chosen on another route, which leads back to the same review.
  await page.getByRole('radio', { name: 'Yes' }).click();
  await page.getByRole('radio', { name: 'Karthik Raghunathan' }).click();
  expect(await phone.accessibilityViolations()).toEqual([]);
  await page.getByTestId('deposit_confirm_nominee_button').click();
  await expect(page.getByTestId('review_order_label9')).toHaveText('Karthik Raghunathan');
  for (const term of ['₹12,300', '7.5% p.a.', '2 Years', 'Quarterly', 'Renew Principal']) {
    await expect(page.getByTestId('review_order_screen').getByText(term, { exact: true })).toBeVisible();
  }
  expect(await phone.accessibilityViolations()).toEqual([]);
  await page.getByRole('checkbox').click();
  await page.getByTestId('review_order_btn').click();
  await expect(page.getByText('FD successfully booked')).toBeVisible();

  await page.getByRole('button', { name: 'View All Deposits' }).click();
  await expect(page.getByText('₹12,300.00').first()).toBeVisible();
  await phone.device('back');
  await expect.poll(phone.currentRoute).toContain('landing - dashboard');
});
