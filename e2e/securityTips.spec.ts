import { expect, test } from './phone';

test('on a fresh phone the tips for safe banking come first, and only an accepted consent leads on', async ({
  phone,
  page,
  bank,
}) => {
  await page.goto(`${bank.url}/?phone=FULL&fresh`);
  await phone.typeMpin();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await expect(page.getByText('Always protect your phone with a password.')).toBeVisible();

  const goOn = page.getByRole('button', { name: 'Accept and Continue' });
  await expect(goOn).toBeDisabled();
  await page
    .getByTestId('safe_usage_accept_term_and_conditions_check_box')
    .click({ position: { x: 8, y: 8 } });

  await bank.fault('updatingConsentForDosAndDonts', 400, { body: { error: { message: 'Not now' } } });
  await goOn.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await goOn.click();
  await expect(goOn).toBeHidden();
  expect((await bank.calls('updatingConsentForDosAndDonts')).map(({ status }) => status)).toEqual([400, 200]);
});
