import { expect, test } from './phone';

const rows = ['Equity', 'Debt'].flatMap((assetName, kind) =>
  Array.from({ length: 30 }, (_, i) => {
    const [id, name] = [100 * kind + i, `${assetName} ${i}`];
    return { id, name, instrumentId: id, instrumentFullName: name, assetName };
  }),
);
const categories = ['Motor', 'Travel'].map((name, id) => ({ id: id + 1, name }));

test('a filter that is chosen again shows its list from the top', async ({ phone, page, bank }) => {
  await phone.signIn('FULL');
  await bank.fault('searchForReporting', 200, { body: { data: rows, total: rows.length }, times: 20 });
  await bank.fault('get-product-list', 200, { body: { products: rows }, times: 20 });
  const firstRow = page.getByText(/^(Equity|Debt) 0$/).first();
  const choose = async (filter: string) => {
    await phone.settle();
    await page.getByRole('radio', { name: filter, exact: true }).last().click();
    await expect(firstRow).toBeInViewport();
  };
  for (const [first, second, route, params] of [
    ['All', 'Recommended', 'diy_journey', { screen: 'nfo_tabs' }],
    ['All', 'Motor', 'insurance_details', { params: { selectedLobId: 1, categories } }],
    ['Equity', 'Debt', 'stp_journey', { screen: 'stp', params: { holding: {} } }],
  ] as const) {
    await phone.device('open', route, params);
    if (route === 'stp_journey') await page.getByText('Select To Scheme').click();
    await choose(second);
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 1500);
    await expect(firstRow).not.toBeInViewport();
    await choose(first);
  }
});
