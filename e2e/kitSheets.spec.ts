import type { Page } from '@playwright/test';
import { expect, test } from './phone';

/** Drags a finger between two heights of the screen, and pauses before letting go, so that nothing keeps scrolling. */
async function drag(page: Page, x: number, from: number, to: number) {
  const touch = await page.context().newCDPSession(page);
  const at = (type: 'touchStart' | 'touchMove', y: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] });
  await at('touchStart', from);
  for (let step = 1; step <= 10; step++) await at('touchMove', from + ((to - from) * step) / 10);
  await page.waitForTimeout(150);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test.use({ hasTouch: true });

test('a sheet keeps typed text, ignores Back, and can be dragged away', async ({ page, bank, phone }) => {
  await page.goto(`${bank.url}/kit?only=SwipeableModal&open=1`);
  const note = page.getByRole('textbox', { name: 'Note' });
  await note.click();
  await page.keyboard.type('The quick brown fox jumps over the lazy dog');
  await expect(note).toHaveValue('The quick brown fox jumps over the lazy dog');

  await phone.device('back');
  await page.keyboard.press('Escape');
  const title = page.getByText('A note for your bank');
  await expect(title).toBeVisible();

  // The keyboard pushes the sheet up.
  const { y } = (await note.boundingBox()) ?? { y: 0 };
  await phone.device('keyboard', 300);
  await expect.poll(async () => Math.round((await note.boundingBox())?.y ?? 0)).toBe(Math.round(y - 300));
  // However tall the keyboard is, the focused field stays on the screen.
  await phone.device('keyboard', 850);
  await expect.poll(async () => Math.round((await note.boundingBox())?.y ?? 0)).toBe(40);
  await phone.device('keyboard', 0);
  await expect.poll(async () => Math.round((await note.boundingBox())?.y ?? 0)).toBe(Math.round(y));

  const top = (await title.boundingBox())?.y ?? 0;
  await drag(page, 300, top, top + 40);
  await page.waitForTimeout(500);
  await expect(title).toBeVisible();
  await drag(page, 300, top, top + 200);
  await expect(title).toBeHidden();
});

test('a toast shows above the sheet, and stays after it has closed', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=SwipeableModal&open=1`);
  await page.getByText('Show a toast').click();
  const toast = page.getByText(/^The expense ratio/);
  await expect(toast).toBeInViewport();
  await toast.click({ trial: true }); // nothing covers it
  await page.getByText('Toast and close').click();
  await expect(page.getByText('A note for your bank')).toBeHidden();
  await expect(page.getByText('It could not be saved')).toBeInViewport();
});

test('a list scrolls in its sheet, which closes when its top is dragged down; Back closes only the sheet', async ({
  page,
  bank,
  phone,
}) => {
  await page.goto(`${bank.url}/kit?only=BottomSheetModal&open=1`);
  const open = page.getByText('Open', { exact: true });
  const title = page.getByText('Funds');
  const row = page.getByText('Fund 9', { exact: true });
  await expect(row).toBeInViewport();
  await page.waitForTimeout(400);
  await drag(page, 200, 800, 200);
  await expect(row).not.toBeInViewport();
  await drag(page, 200, 250, 850);
  await expect(row).toBeInViewport();
  await drag(page, 200, 300, 800);
  await expect(title).toBeVisible();

  await drag(page, 200, 120, 500);
  await expect(title).toBeHidden();
  await open.click();
  await expect(title).toBeVisible();
  await phone.device('back');
  await expect(title).toBeHidden();
  await open.click();
  await expect(title).toBeVisible();
});

test('a sheet opens only once the previous one has closed', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=OneAfterAnother&open=1`);
  await expect(page.getByText('The first')).toBeVisible();
  await page.evaluate(() => {
    const seen = { most: 0 };
    Object.assign(window, { seen });
    new MutationObserver(() => {
      seen.most = Math.max(seen.most, document.querySelectorAll('[aria-modal]').length);
    }).observe(document.body, { childList: true, subtree: true });
  });
  await page.getByText('Okay').click();
  await expect(page.getByText('The second')).toBeVisible();
  expect(await page.evaluate(() => (window as unknown as { seen: { most: number } }).seen.most)).toBe(1);
});
