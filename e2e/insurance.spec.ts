import { expect, test } from './phone';

test('a guest chooses an insurance, signs up, and is sent to the insurer only once', async ({
  phone,
  page,
  bank,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).last().click();
  await phone.start('NEW');
  await page.getByText('Explore the app').click();
  await page.getByRole('radio', { name: 'Life' }).click();
  await page.getByText('Pure protection').click();
  await page.getByRole('button', { name: 'Know More' }).first().click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /^blob:/);
  await phone.device('back');
  await page.getByRole('button', { name: 'Insure Now' }).first().click();

  await phone.confirmPhoneNumber('9000000002');
  await press('Proceed');
  await page.frameLocator('iframe').getByText('Yes, it is me').click();
  await phone.typeMpin();

  await expect(page.getByText('Redirecting to Partner Website')).toBeVisible();
  const [insurer] = await Promise.all([page.waitForEvent('popup'), press('Continue')]);
  expect(insurer.url()).toContain('belvoria');
  expect(await insurer.evaluate(() => opener)).toBeNull();
  await expect(page.getByText('Redirecting to Partner Website')).toHaveCount(0);
  await page.getByText('One cover for everyone').click();
  await expect(page.getByText('Lirien Family Floater Secure', { exact: true })).toBeVisible();
  await phone.device('back');
  await expect(page.getByRole('tab', { name: 'Discover' })).toHaveAttribute('aria-selected', 'true');
  expect(await bank.calls('redirect')).toHaveLength(1);
});
