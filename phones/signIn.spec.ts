import { expect, test } from './phone';

test('signs up, and invests as a new customer', async ({ phone }) => {
  await phone.start('NEW');
  await phone.press('Sign Up/Log In');
  await phone.fill('Mobile Number', '9000000301');
  await phone.press(/^I consent to the collection/);
  await phone.press('Continue');
  await phone.fill(/OTP/, '123456');
  await phone.press('PAN');
  await phone.fill(/PAN/, 'SGNPU1000K');
  await phone.press('Continue');
  await phone.press('Proceed');
  await phone.follow('Yes, it is me');
  await phone.fill('mPIN', '2468');
  await phone.fill('Re-enter mPIN', '2468');
  await phone.press('Confirm');
  await phone.press(/^I accept/);
  await phone.press('Accept and Continue');

  await phone.choose('Your Marital Status', 'Single');
  await phone.choose('Your Occupation', 'Business');
  await phone.choose('Your Source Of Funds', 'Salary');
  await phone.choose('Your Gross Annual Income', 'Above ₹1 crore');
  await phone.fill(/Father/, 'Ramesh Menon');
  await phone.choose('Your Address Type', 'Residential');
  await phone.press('Continue');
  await phone.see('Declarations');
  await phone.press('Continue');
  await phone.press('Skip');
  await phone.press(/^I /);
  await phone.press('Proceed without nominee');
  await phone.see('Ramesh Menon');
  await phone.press('Continue to KYC');
  await phone.see('You are now Plenvia investment ready');
  await phone.press('Start Investing');
  await phone.press('Start Investing');
  await phone.see('Choose your preferred language');
  await phone.press('Confirm');
  await phone.see('Discover');
});

test('signs in again after the lock and a wrong MPIN, and logs out', async ({ phone }) => {
  await phone.signIn('FULL');
  await phone.lock();
  await phone.typeMpin('0000');
  await phone.see('Incorrect mPIN. Please try again.');
  await phone.typeMpin();
  await phone.at('dashboard');
  await phone.press(/^More/);
  await phone.press(/^Logout/);
  await phone.press('Logout');
  await phone.see('Reset here');
  const { settings, keychain } = phone.simulated.storage;
  expect(JSON.stringify([...settings, ...keychain])).not.toContain('access-');
});

test('signs in by fingerprint or face, also after a restart', async ({ phone, bank }) => {
  await phone.start('FULL', { hasSensor: true });
  await phone.typeMpin();
  await phone.see(/Enable .* Authentication/);
  await phone.press('Continue');
  await phone.at('dashboard');
  await phone.lock();
  await phone.at('dashboard');
  await phone.restart();
  await phone.at('dashboard');
  expect(await bank.calls('loginWithBiometric')).toHaveLength(2);

  phone.simulated.promptAnswer = 'cancel';
  await phone.lock();
  await phone.press(/^Use /);
  await phone.typeMpin();
  await phone.at('dashboard');
});
