import { expect, test } from './phone';

// Half of a phone, in Android's split screen.
test.use({ viewport: { width: 360, height: 350 } });

test('in half of the screen, all filters can be reached', async ({ phone, page }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'diy_journey', { screen: 'filter' });
  await page.getByRole('button', { name: 'Sort & Filters' }).click();
  await page.getByRole('tab', { name: 'Commodities' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
});

test('a long list of insurers leaves room for the buttons after the switch to half of the screen', async ({
  phone,
  page,
  bank,
}) => {
  const insurers = Array.from({ length: 12 }, (_, id) => ({ id, name: `Insurer ${id}` }));
  await bank.fault('insurance-service/insurer', 200, { body: insurers });
  const half = page.viewportSize()!;
  await page.setViewportSize({ width: 360, height: 720 });
  await phone.signIn('FULL');
  await phone.device('open', 'insurance_details');
  const filter = page.getByRole('button', { name: 'Insurer' });
  await expect(filter).toBeVisible();
  await page.setViewportSize(half);
  await filter.click();
  await expect(page.getByText('Insurer 3')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Apply' })).toBeInViewport({ ratio: 1 });
});

test('in half of the screen, customers without investments can start', async ({ phone, page }) => {
  await phone.signIn('NTB');
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  const start = page.getByRole('button', { name: 'Start Investing' });
  await page.mouse.move(180, 200);
  // A click by Playwright would also scroll what a customer can't.
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    const isLowerEdgeFree = await start.evaluate(button => {
      const { x, bottom } = button.getBoundingClientRect();
      return button.contains(document.elementFromPoint(x + 20, bottom - 2));
    });
    expect(isLowerEdgeFree).toBe(true);
  }).toPass({ timeout: 10_000 });
});
