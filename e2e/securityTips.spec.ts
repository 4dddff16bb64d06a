import { expect, test } from './phone';

/** Finds out what a tap would hit at the moment a button appears. */
const findTapTarget = (label: string) =>
  new Promise<string>(resolve => {
    const look = () => {
      const button = [...document.querySelectorAll('[role=button]')].find(one => one.textContent === label);
      const { x = 0, y = 0, width = 0 } = button?.getBoundingClientRect() ?? {};
      if (!width) return requestAnimationFrame(look);
      resolve(button?.contains(document.elementFromPoint(x + width / 2, y + 10)) ? label : 'nothing');
    };
    look();
  });

test('on a new phone, the security tips come first, and stay until the bank has saved the consent', async ({
  phone,
  page,
  bank,
}) => {
  await page.goto(`${bank.url}/?phone=FULL&fresh`);
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await phone.typeMpin();
  await expect(page.getByText('Always protect your phone with a password.')).toBeVisible();

  const continueButton = page.getByRole('button', { name: 'Accept and Continue' });
  await expect(continueButton).toBeDisabled();
  await page
    .getByTestId('safe_usage_accept_term_and_conditions_check_box')
    .click({ position: { x: 8, y: 8 } });

  await bank.fault('updatingConsentForDosAndDonts', 400, { body: { error: { message: 'Not now' } } });
  await continueButton.click();
  await expect(page.getByText('Not now')).toBeVisible();
  const secondTap = page.evaluate(findTapTarget, 'Confirm');
  await continueButton.click();
  expect(await secondTap).toBe('nothing');
  const answers = await bank.calls('updatingConsentForDosAndDonts');
  expect(answers.map(({ status }) => status < 300)).toEqual([false, true]);
});
