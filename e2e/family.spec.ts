import { expect, test } from './phone';

test('a customer sees a family member’s holdings once that member has agreed', async ({ phone, page }) => {
  const toFamily = async () => {
    await phone.signIn('FULL');
    await page.getByTestId('dashboard_flow_family_wealth_card').click();
    await expect(page.getByText('Vikram Raghunathan')).toBeVisible();
  };
  await toFamily();
  await page.getByText('Add a Member').click();
  await page.getByTestId('add_member_textfield').fill('70100102');
  await page.getByText('Send Request').click();
  await expect(page.getByText('XXXXX0102')).toBeVisible();
  await page.getByText('Okay').click();
  await expect(page.getByText('Rohan Mehta')).toHaveCount(0);

  await phone.signIn('EMPTY');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('My Family', { exact: true }).click();
  await page.getByText('Requests waiting for approval').click();
  await expect(page.getByText('Ananya Raghunathan')).toBeVisible();
  await page.getByText('Accept').click();
  await expect(page.getByText('Exit Family')).toBeVisible();

  await toFamily();
  await expect(page.getByText('It seems Rohan has no investments in Plenvia')).toBeVisible();

  // The Tab key skips the page beside the visible one.
  const funds = page.getByRole('tab', { name: 'Overall Holdings' });
  await funds.click();
  const firstProduct = page.getByRole('radio', { name: 'Mutual Funds' });
  await expect(firstProduct).toBeVisible();
  await funds.press('Tab');
  await expect(firstProduct).toBeFocused();
});
