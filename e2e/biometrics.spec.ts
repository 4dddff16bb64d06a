import { expect, test } from './phone';

test('Face ID unlocks the app only while the customer has it switched on', async ({ phone, page, bank }) => {
  const lock = () => phone.device('advanceClock', 300_001);
  const biometrics = page.getByRole('switch', { name: 'Biometric' });
  const toSettings = async () => {
    await page.getByRole('tab', { name: 'More' }).click();
    await page.getByText('Security & Privacy').click();
    await expect(biometrics).not.toBeChecked();
  };
  await phone.signIn('FULL');
  await toSettings();
  await biometrics.click();
  await expect(page.getByText('Biometric is not available in device')).toBeVisible();

  await phone.device('biometrics', 'FaceID');
  await bank.fault('setupBiometric', 200, { body: {} });
  await biometrics.click();
  await expect(page.getByText('Please try after sometime')).toBeVisible();
  await expect(biometrics).not.toBeChecked();
  await biometrics.click();
  await expect(biometrics).toBeChecked();
  await phone.device('biometrics', 'FaceID', false);
  await lock();
  await expect(page.getByText('Use FaceID')).toBeVisible();
  await phone.device('biometrics', 'FaceID');
  await page.getByText('Use FaceID').click();

  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Security & Privacy').click();
  await bank.fault('disableBiometric', 500);
  await biometrics.click();
  await expect(biometrics).not.toBeChecked();
  await lock();
  await expect(page.getByLabel('mPIN', { exact: true })).toBeVisible();
  await expect(page.getByText('Use FaceID')).toHaveCount(0);
  await phone.typeMpin();
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();
  await expect(page.getByText('Enable Face ID Authentication')).toHaveCount(0);
});
