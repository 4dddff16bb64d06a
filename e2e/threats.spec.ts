import { expect, test } from './phone';

test('the warning about an unsafe network comes first, then the one about harmful apps', async ({
  phone,
  page,
}) => {
  await phone.start('FULL');
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await phone.device('threat', {
    serviceName: 'onMaliciousAppDetected',
    maliciousApp: [{ packageName: 'example.cleaner', appName: 'Super Cleaner' }],
  });
  await phone.device('threat', { serviceName: 'onNetworkScanSuccess', isSafe: false });
  await expect(page.getByText('Unsecured Wi-Fi Network')).toBeVisible();
  await expect(page.getByText('Super Cleaner')).toHaveCount(0);

  await page.getByText('Proceed Anyway').click();
  await expect(page.getByText('Alert! Malicious app(s) detected')).toBeVisible();
  await expect(page.getByText('Super Cleaner')).toBeVisible();
  // The bank's settings decide whether the customer may continue.
  await expect(page.getByText('Proceed Anyway')).toHaveCount(0);
  await page.getByText('Close Plenvia App').click();
  await expect.poll(() => phone.device('exits')).toBe(1);
});

test('if a customer continues despite harmful apps, the bank is told after the sign-in', async ({
  phone,
  page,
  bank,
}) => {
  await bank.document('appConfigs', { appConfigs: { isMaliciousProceedEnabled: true } });
  await phone.start('FULL');
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  const maliciousApp = [{ packageName: 'example.cleaner', appName: 'Super Cleaner' }];
  await phone.device('threat', { serviceName: 'onMaliciousAppDetected', maliciousApp });
  await page.getByText('Proceed Anyway').click();
  await expect(page.getByText('Super Cleaner')).toHaveCount(0);
  expect(await bank.calls('updatingConsent')).toHaveLength(0);

  await phone.typeMpin();
  await expect
    .poll(async () => (await bank.calls('updatingConsent')).map(({ body, status }) => [body, status < 300]))
    .toEqual([[{ appscanConsent: true }, true]]);
});
