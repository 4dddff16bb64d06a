import { expect, test } from './phone';

test('dragging a finger over a chart moves its tooltip', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=HighlightYChartTooltip`);
  const chart = page.getByTestId('chart').first();
  await expect(chart).toContainText('[2024-03-01]');
  const { x, y, width, height } = (await chart.boundingBox())!;
  await page.mouse.move(x + 5, y + height / 2);
  await page.mouse.down();
  await expect(chart).toContainText('[2024-01-01]');
  await page.mouse.move(x + width - 5, y + height / 2, { steps: 4 });
  await expect(chart).toContainText('[2024-07-18]');
  await page.mouse.up();
});

test('a slice of a donut chart can be selected and deselected', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=Donut`);
  const slice = page.getByTestId('donut').first().locator('path').nth(1);
  await slice.click();
  await expect(page.getByText('pie-1')).toBeVisible();
  await slice.click();
  await expect(page.getByText('none picked').first()).toBeVisible();
});

test('the search in a header stays open while it contains text', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=PageHeader`);
  await page.getByLabel('Search').click();
  const field = page.getByTestId('home_header_search_text').getByRole('textbox');
  await expect(field).toBeFocused();
  await field.pressSequentially('aravalli');
  await field.blur();
  await expect(field).toHaveValue('aravalli');

  await page.getByTestId('home_header_search_text').getByRole('button').click();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
  await field.blur();
  await expect(page.getByText('Order History')).toBeVisible();
});

test('a coach mark points at its element until the customer taps elsewhere', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=CopilotSteps`);
  await page.getByText('Folio: All').click();
  const tip = page.getByText('Transact or tag a Nestora by selecting a folio');
  const [folio, box] = [await page.getByText('Folio: All').boundingBox(), await tip.boundingBox()];
  expect(box!.y).toBeGreaterThan(folio!.y + folio!.height);
  await page.mouse.click(20, 600);
  await expect(tip).toBeHidden();
});

test('a tap switches tabs', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=TabViewBar`);
  await page.getByRole('tab', { name: 'Lump sum' }).click();
  await expect(page.getByRole('tab', { name: 'Lump sum' })).toHaveAttribute('aria-selected', 'true');
});
