import { expect, test } from './phone';

test('the offer to renew the KYC disappears once the customer has submitted the bank’s form', async ({
  phone,
  page,
  bank,
}) => {
  await phone.signIn('KYC');
  const offer = page.getByText('Update MF KYC');
  await bank.fault('verifyPan', 200, { body: {} });
  for (const outcome of [page.getByText('Please try after sometime'), page.locator('iframe')]) {
    await offer.click();
    await page.getByText('Update', { exact: true }).click();
    await expect(outcome).toBeVisible();
  }
  await page.frameLocator('iframe').getByText('Submit').click();
  await expect(page.getByText('Total Market Value')).toBeVisible();
  await expect(offer).toHaveCount(0);
});

test('Back doesn’t lead to a form that has ended', async ({ phone }) => {
  await phone.signIn('KYC');
  const kycData = '<script>parent.postMessage({ address: "https://kyc.example/error" }, "*")</script>';
  await phone.device('open', 'web_view', { kyc: true, kycData });
  await expect.poll(() => phone.currentRoute()).toBe('auth - etb_redirection');
  const { routes } = (await phone.device('routes')) as { routes: { name: string }[] };
  expect(routes.map(({ name }) => name)).not.toContain('web_view');
});

const authentication = {
  uri: 'https://identity.veltrabank.example/A1',
  successUrl: 'https://identity.veltrabank.example/A1/yes',
  failureUrl: 'https://identity.veltrabank.example/A1/no',
  authCode: 'A1',
};

for (const [answer, place] of [
  ['Yes, it is me', 'signInMpin'],
  ['No', 'auth - pan'],
]) {
  test(`the answer "${answer}" to the bank’s question opens the right screen`, async ({ phone, page }) => {
    await phone.signIn('FULL');
    await phone.device('open', 'web_view', authentication);
    await page.frameLocator('iframe').getByText(answer, { exact: true }).click();
    await expect.poll(() => phone.currentRoute()).toBe(place);
  });
}

test('an outcome that couldn’t be loaded can be requested again', async ({ phone, page, bank }) => {
  await phone.signIn('FULL');
  await phone.device('open', 'web_view', authentication);
  await bank.fault('pollCallBackStatus', 500);
  await page.frameLocator('iframe').getByText('Yes, it is me').click();
  await bank.fault('pollCallBackStatus', 200, { body: {} });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect.poll(async () => (await bank.calls('pollCallBackStatus')).length).toBe(2);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect.poll(() => phone.currentRoute()).toBe('signInMpin');
});

test('a page that couldn’t be loaded can be retried', async ({ phone, page }) => {
  await phone.signIn('EMPTY');
  await phone.device('network', false);
  const terms = { uri: 'https://www.veltrabank.example/terms', phoneNumberTermsAndConditions: true };
  await phone.device('open', 'web_view', terms);
  const again = page.getByRole('button', { name: 'Try Again' });
  await expect(again).toBeVisible();
  await phone.device('network', true);
  await again.click();
  await expect(page.frameLocator('iframe').getByText(/terms/i).first()).toBeVisible();
});
