import { openConsent, press, readTerms, requestCode, signInToConsent } from '#/testing/consent';
import { expectTexts } from '#/testing/screenTexts';
import { bank } from '../../../sandbox/bank';

const linked = () => signInToConsent('FULL', { flow: 'CASA' });
const banks = () => signInToConsent('EMPTY', { flow: 'CASA' });

/** Each screen, and what it must show: "#" stands for any date or number but 0, "✓" for what is chosen. */
test.each<[string, () => Promise<unknown>, ...string[]]>([
  [
    'the mobile number',
    () => openConsent('FULL'),
    'Enter Mobile Number Mobile Number',
    'Powered by RBI regulated Account Aggregator',
    'I have read and understood the terms & conditions Get OTP',
  ],
  [
    'the code',
    () => openConsent('FULL').then(requestCode),
    'Verification Enter OTP Pellar has sent an OTP on your registered mobile number #*******#.',
    'Resend OTP in #s Maximum # attempts Powered by RBI regulated Account Aggregator Submit',
  ],
  [
    'the kinds of account',
    () => signInToConsent('FULL').then(() => press('Bank Accounts')),
    'Add Accounts Select the type of account/entity that you want to add. Bank Accounts View combined',
    '✓Demat (Stocks and ETFs) View and track your Stock, ETF holdings',
    'New! Powered by RBI regulated Account Aggregator Continue',
  ],
  [
    'linked accounts',
    linked,
    'Account Details We found the following accounts linked to the mobile number *******#.',
    'Allow access from your linked accounts Account Aggregator ID #@pellar',
    '✓Veltra Bank Savings a/c: ******# ✓Indus Crest Ban... Savings a/c: ******#',
    "Accounts Already Added ✓Veltra Bank Current a/c: ******# Can't see all your accounts?",
    'Consent Details Allow Veltra Bank to access information from the selected accounts(s) Information Period # - #',
    'Frequency Information fetched upto # times a month',
    'Consent Request Date # Consent Valid Till # Purpose To show the selected accounts in one place',
    'Data Type Profile, Summary, Transactions Account Type Deposits (Savings, Current)',
    'Decline Confirm Mobile number verified successfully!',
  ],
  [
    'the reasons to decline',
    () => linked().then(() => press('Decline')),
    "want to track? I didn't receive verification OTP. Not sure about data security.",
    'Add Other Accounts Decline',
  ],
  [
    'the result',
    async () => {
      await linked();
      await readTerms();
      await press('Confirm');
    },
    'Your accounts are being added Veltra Bank XXXXXX# SUCCESS Indus Crest Bank XXXXXX# SUCCESS',
    'valid for # years. To revoke consent, please download the Pellar app',
    'Go to Dashboard Add Other Accounts',
  ],
  [
    'the banks',
    banks,
    'Select Your Bank Choose the bank whose accounts you want to see here.',
    'Just type the first few letters of the bank. Popular Banks (#) Veltra Bank',
  ],
  [
    'the accounts at a bank',
    () => banks().then(() => press('Northgate Bank')),
    'Account Details Add Your Accounts We found these accounts linked to your mobile number *******#.',
    '✓Northgate Bank Savings a/c: ******#',
    'Decline Confirm',
  ],
  [
    'the accounts at the top banks',
    async () => {
      Object.assign(bank.documents.pellarSdk, { features: { topBankDiscovery: true } });
      await banks();
      await press('Proceed Anyway');
      await press('Veltra Bank');
    },
    'Veltra Bank ✓Deposit A/c ******# ✓Deposit A/c ******# ✓Deposit A/c ******# ✓Indus Crest Bank',
    'Indus Crest Bank Deposit A/c ******# Deposit A/c ******#',
    'Continue Add Other Accounts',
  ],
  [
    'the demat accounts',
    () => signInToConsent('EMPTY', { flow: 'EQUITY' }),
    'Add and Provide Consent You have the following demat account(s). Select one or more to add.',
    'Drelmo Equities A/c ******# Etf A/c ******# Equities A/c ******# # more accounts',
    'Account Type Demat',
  ],
])('%s', async (_, open, ...texts) => {
  await open();
  await expectTexts(texts);
});
