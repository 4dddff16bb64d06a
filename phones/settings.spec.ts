import { expect, test } from './phone';

test('keeps a new MPIN and language after a restart', async ({ phone }) => {
  await phone.signIn('FULL');
  await phone.press(/^More/);
  await phone.press(/^Security & Privacy/);
  await phone.press('Change mPIN');
  await phone.typeMpin();
  await phone.press('Continue');
  await phone.fill('mPIN', '2468');
  await phone.fill('Re-enter mPIN', '2468');
  await phone.press('Continue');
  await phone.press('Done');
  await phone.typeMpin('2468');
  await phone.press(/^More/);
  await phone.press(/^Preferred Language/);
  await phone.press(/^தமிழ்/);
  await phone.press('Confirm');
  await phone.see('கண்டறிக');
  await phone.restart();
  await phone.typeMpin('2468');
  await phone.see('கண்டறிக');
});

test('saves and opens forms, reports and statements', async ({ phone }) => {
  await phone.signIn('FULL');
  const { opened } = phone.simulated;
  const isOpen = (file: RegExp) => phone.until(() => file.test(opened.at(-1) ?? ''), `the file ${file}`);
  await phone.press(/^More/);
  await phone.press(/^Update Nominee/);
  await phone.press('Download Nominee Form');
  await phone.press('Okay');
  await isOpen(/^file:.*\.pdf$/);

  await phone.press(/^MF Reports/);
  await phone.press(/^Transactions/);
  await phone.press(/^Current Financial Year/);
  await phone.press('Download on your phone');
  await phone.press('Continue');
  await phone.press('Okay');
  await isOpen(/^file:.*\.xlsx$/);

  await phone.back();
  await phone.press(/^Capital Gain/);
  await phone.press('Download');
  await phone.fill('OTP', '123456');
  await phone.tick(/^The Capital Gains Statement/);
  await phone.press('Verify');
  await phone.press('View Report');
  await isOpen(/^https:.*statements/);
  expect(opened).toHaveLength(3);
});
