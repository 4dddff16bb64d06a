import { expect, test } from './phone';

test.use({ hasConsole: true });

test('testers can see the calls, redirect one of them, and switch to another bank', async ({
  page,
  phone,
  bank,
}) => {
  await phone.signIn('FULL');
  const openConsole = () => page.getByRole('button', { name: 'Oculon' }).click();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const openTab = (name: string) => page.getByRole('tab', { name }).click();

  await openConsole();
  await expect(page.getByText('fetchUserDetailsByToken').first()).toBeVisible();
  await page.getByPlaceholder('Search Called API').fill('FETCHUSERDETAILS');
  await press('View JSON Response');
  await expect(page.getByText('userCode')).toBeVisible();
  await phone.device('back');
  await press('Clear Items List 💡');
  await expect(page.getByText('noResultsFound')).toBeVisible();

  await openTab('Change Endpoints');
  await page.getByPlaceholder('Search...').fill('fetchCart');
  await press('Change API name here on click');
  await page.getByLabel('Change Value for fetchCartByAccountId').fill('elsewhere');
  await press('Save');
  await press('OK');
  await expect(page.getByText('⇅ elsewhere')).toBeVisible();

  await openTab('Environment Switch');
  await press('Add custom base URL');
  await page.getByLabel('Please specify the type of URL.*').fill('another');
  await press('Preserve Environment');
  await press('Ok');
  await page.getByLabel('Please enter the URL.*').fill(`${bank.url}/api/another`);
  await press('Preserve Environment');
  await page.getByText('ANOTHER', { exact: true }).click();
  await press('Ok');

  // The new name takes effect at once, the new bank at the next start.
  await press('Close');
  await phone.device('open', 'diy_journey', { screen: 'investment_cart_list' });
  await expect.poll(() => bank.calls('elsewhere')).not.toHaveLength(0);
  expect(await bank.calls('another')).toHaveLength(0);
  await page.reload();
  await expect.poll(() => bank.calls('api/another')).not.toHaveLength(0);
});
