/*
 * Opens the passbook from the dashboard, reads accounts and transactions there, and links accounts
 * at other banks after a lost connection.
 */
import { type Phone, test } from './phone';

const openPassbook = async (phone: Phone) => {
  await phone.signIn('FULL');
  await phone.press(/^KelvaneBook/);
  await phone.at('sdk_home');
};

test('shows accounts and their transactions in the passbook', async ({ phone }) => {
  await openPassbook(phone);
  await phone.see('2 Savings A/c');
  await phone.press(/4 Demat A\/c/);
  await phone.press('View Holdings & Transactions');
  await phone.press('Okay');
  await phone.press(/^Transactions/);
  await phone.press(/This Month/);
  await phone.press(/Last 3 Months/);
  await phone.see(/Quantity/);
});

test('links accounts at other banks, once the connection is back', async ({ phone, bank }) => {
  // Goes from the passbook's home to the consent. It runs twice, because an expired session loses
  // the verified number and the customer starts over.
  const verifyNumber = async () => {
    await phone.press(/Add New/, { isFirst: true });
    await phone.press('checkbox');
    await phone.press('Get OTP');
    await phone.fill(/OTP/, '123456');
    await phone.press(/^(Verify|Continue|Submit)/);
    await phone.see('Consent Details');
  };
  await openPassbook(phone);
  await verifyNumber();
  // Cuts the connection in the middle of the consent, where the app has to notice it without any
  // tap.
  await bank.closeSockets();
  await phone.see('Session Expired!');
  await phone.press('Go Back');
  await verifyNumber();
  await phone.scroll();
  await phone.press('bottomButtons_primaryButton', { times: 2 });
  await phone.see('SUCCESS');
  await phone.press('Go to Dashboard');
  // The passbook began with 2 savings accounts, so two were linked, and the double tap on the
  // consent didn't add them twice.
  await phone.see('4 Savings A/c');
});
