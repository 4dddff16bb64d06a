import type { Locator, Page } from '@playwright/test';
import { expect, test } from './phone';

const wheel = (page: Page, name: string) => page.getByRole('slider', { name });

/** Waits until a sheet has stopped moving. Before that, the mouse would miss. */
const waitUntilStill = (inSheet: Locator) => inSheet.hover();

const expectWheels = async (page: Page, wheels: Record<string, string>) => {
  for (const [name, entry] of Object.entries(wheels))
    await expect(wheel(page, name)).toHaveAttribute('aria-valuetext', entry);
};

test('a date can be chosen on the wheels by dragging, with the keyboard, or by tapping', async ({
  page,
  bank,
  phone,
}) => {
  await page.goto(`${bank.url}/kit?only=TextInputField`);
  const field = page.locator('input[value="05/11/1990"]');
  await field.click();
  await expectWheels(page, { Days: '05', Months: 'November', Years: '1990' });

  // Two rows up, with a pause before the mouse button is released.
  await waitUntilStill(wheel(page, 'Days'));
  const { x, y, width, height } = (await wheel(page, 'Days').boundingBox())!;
  const [middle, row] = [y + height / 2, height / 5];
  await page.mouse.move(x + width / 2, middle);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, middle - 2 * row, { steps: 8 });
  await page.waitForTimeout(150);
  await page.mouse.up();
  await wheel(page, 'Months').press('ArrowDown');
  await wheel(page, 'Years').click({ position: { x: width / 2, y: 3.5 * row } });
  await expectWheels(page, { Days: '07', Months: 'December', Years: '1991' });

  await page.getByText('Done').click();
  const chosen = page.locator('input[value="07/12/1991"]');
  await chosen.click();
  await waitUntilStill(wheel(page, 'Days'));
  await phone.device('back');
  await expect(page.getByText('Done')).toHaveCount(0);
  await expect(chosen).toBeVisible();
});

test('each notch of a mouse wheel turns to the next entry, however large it is', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=TextInputField`);
  await page.locator('input[value="05/11/1990"]').click();
  await waitUntilStill(wheel(page, 'Years'));
  let year = 1990;
  for (const notch of [120, 120, 120, 120, 120, 67, 67, -50, -50]) {
    year += Math.sign(notch);
    await page.mouse.wheel(0, notch);
    await expectWheels(page, { Years: `${year}` });
  }
});

test('a tenure stays within the limits of its product', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=TenurePicker&open=1`);
  await expectWheels(page, { Years: '00', Months: '00', Days: '100' });
  await wheel(page, 'Years').press('ArrowDown');
  await expectWheels(page, { Years: '01', Months: '00', Days: '00' });
  await wheel(page, 'Months').press('ArrowDown');
  await wheel(page, 'Years').press('End');
  await expectWheels(page, { Years: '10', Months: '00', Days: '00' });
  await wheel(page, 'Years').press('Home');
  await expectWheels(page, { Years: '00', Months: '00', Days: '07' });
});

test('a select field filters by what is typed, and clears the search when it closes', async ({
  page,
  bank,
}) => {
  await page.goto(`${bank.url}/kit?only=DropDown`);
  const field = page.getByRole('combobox').first();
  const choices = page.getByRole('radio');
  await field.click();
  await waitUntilStill(choices.first());
  await page.getByPlaceholder('Search').pressSequentially('PRADES');
  await expect(choices).toHaveText(['Andhra Pradesh', 'Uttar Pradesh']);
  await choices.last().click();
  await expect(field).toContainText('Uttar Pradesh');

  await field.click();
  await expect(choices).toHaveCount(2);
  await waitUntilStill(choices.first());
  await page.mouse.click(200, 10);
  await expect(choices).toHaveCount(0);
  await field.click();
  await expect(choices).toHaveCount(20);
});

test('a code field accepts only digits, and a tap on a cell deletes everything from there on', async ({
  page,
  bank,
}) => {
  await page.goto(`${bank.url}/kit?only=PinValidationCode`);
  const code = page.getByLabel('mPIN', { exact: true }).first();
  // Browsers would offer to save a password.
  await expect(code).not.toHaveAttribute('type', 'password');
  await code.focus();
  await page.keyboard.type('12a3');
  await expect(code).toHaveValue('123');

  const { x, y, width, height } = (await code.boundingBox())!;
  await page.mouse.click(x + width * 0.35, y + height / 2);
  await expect(code).toHaveValue('1');
  await page.keyboard.type('357');
  await expect(code).toHaveValue('1357');
  await expect(code).not.toBeFocused();
});

test('a form shows its errors until they are corrected', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=Form`);
  const problems = page.getByText('Please fill this field');
  await page.getByText('Check the form').click();
  await expect(problems).toHaveCount(2);
  await page.getByLabel('PAN').pressSequentially('abcpr1234f');
  await expect(page.getByLabel('PAN')).toHaveValue('ABCPR1234F');
  await page.getByRole('button', { name: 'Date of birth' }).click();
  await page.getByText('Done').click();
  await expect(problems).toHaveCount(0);
});
