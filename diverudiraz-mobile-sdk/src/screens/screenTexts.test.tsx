import { fireEvent, screen } from '@testing-library/react-native';
import { openPassbook } from '#/testing/passbook';
import { expectTexts } from '#/testing/screenTexts';
import { Screens } from '../navigation/Screens';

const accounts = (type: 'DEPOSIT' | 'INVESTMENT', subType: string) => () =>
  openPassbook('FULL', Screens.ACCOUNTS, { type, subType });

const stock = {
  isin: 'INE404T01032',
  issuerName: 'Triveni Software Ltd',
  units: 122,
  currentValue: 413_275,
  marketPrice: 3387.5,
  growth: { amount: -2629.34, percentage: -0.63 },
};

/** Opens a screen, then presses these texts. */
const after =
  (open: () => Promise<unknown>, ...texts: (string | RegExp)[]) =>
  async () => {
    await open();
    for (const text of texts) await fireEvent.press((await screen.findAllByText(text))[0]);
  };

/** Each screen, and what it must show: "#" stands for any date or number but 0, "✓" for what is chosen. */
test.each<[string, () => Promise<unknown>, ...string[]]>([
  [
    'home',
    () => openPassbook('FULL', Screens.HOME),
    'Bank Accounts + Equities ₹ # as of #',
    'Bank Accounts (#) ₹ # #% Contribution to Net Worth Equities (#) ₹ # #% Contribution to Net Worth',
    '+ Add New # Savings A/c Total Available Balance ₹ # # Current A/c Total Available Balance ₹ #',
    'Spend Analyser View all your spends at one place!',
    '+ Add New # Demat A/c Total Stocks and ETFs ₹ # Portfolio Analyser',
  ],
  [
    'home without demat accounts',
    () => openPassbook('ADVISORY', Screens.HOME),
    'Introducing! Stocks and ETFs Stocks and ETFs View and track your Stocks, ETFs Add Now',
    'View your Stocks and ETFs across all your Demat A/cs Add Now',
    'Track Stocks and ETFs View and track all your Stocks, ETFs at one place',
    'Add Demat Accounts I will add later',
  ],
  [
    'monthly figures',
    () => openPassbook('FULL', Screens.MENU),
    '#@pellar Avg. Monthly Bal. ₹ # Avg. Monthly Credit ₹ # Avg. Monthly Debit ₹ # Loan EMI ₹ #',
  ],
  [
    'bank accounts',
    () => openPassbook('FULL', Screens.ASSETS, { type: 'DEPOSIT' }),
    'Bank Accounts (#) Total Available Balance ₹ # #% #% Savings (#) Current (#)',
    '# Savings A/c Total Available Balance ₹ # # Current A/c Total Available Balance ₹ #',
  ],
  [
    'equities',
    () => openPassbook('FULL', Screens.ASSETS, { type: 'INVESTMENT' }),
    'Equities (#) Total Stocks and ETFs ₹ # #% Stocks and ETFs in Demat (#) # Demat A/c',
  ],
  [
    'savings accounts',
    accounts('DEPOSIT', 'SAVINGS'),
    'Savings Accounts (#) Total Available Balance ₹ # View Combined Transactions',
    '******# ₹ # Updated on # ******# ₹ # Updated on # Add New Bank Accounts',
  ],
  [
    'current accounts',
    accounts('DEPOSIT', 'CURRENT'),
    '******# ₹ # Consent expired Re-link ******# ₹ # Updated on #',
    '******# ₹ We are updating your balance & transactions!',
  ],
  [
    'how to revoke a consent',
    after(accounts('DEPOSIT', 'SAVINGS'), 'Revoke Consent'),
    'Are you sure you want to remove account? You won’t be able to track your finances',
    'want to track? Information is incorrect or outdated Not sure about data security & privacy Others',
    'https://test.pellar.example/consents Cancel',
  ],
  [
    'demat accounts',
    accounts('INVESTMENT', 'EQUITIES'),
    'Total Stocks and ETFs ₹ # View Holdings & Transactions Open Veltra Demat Account',
    'CDSL Central Depository Services Ltd. ******# ₹ # Updated on #',
    'Updated on # + # more CDSL account NSDL National Securities Depository Ltd. ******# ₹ #',
  ],
  [
    'transactions of all accounts',
    () => openPassbook('FULL', Screens.TRANSACTIONS, { subType: 'SAVINGS' }),
    'Combined Transactions Analyse your spends View Now ✓All banks **# **#',
    'This Month Incoming + ₹# Outgoing - ₹# # Savings XXXXXX# - ₹#',
    'Unable to fetch latest balances and transactions Your latest balances',
  ],
  [
    'transactions of one account',
    after(accounts('DEPOSIT', 'SAVINGS'), '******4821'),
    'Transactions Analyse your spends View Now This Month Incoming + ₹# Outgoing - ₹# # Savings XXXXXX#',
  ],
  [
    'transactions without a consent',
    after(accounts('DEPOSIT', 'CURRENT'), /\*0452$/),
    'This Month Consent revoked on # We cannot fetch your latest transactions Re-link now',
  ],
  [
    'spends',
    () => openPassbook('FULL', Screens.SPEND_ANALYSER_TABS),
    '✓Split Trend #% Groceries',
    '#% Shopping # more categories This Month ✓All Groceries',
    'Bills & Rent # Savings XXXXXX# - ₹#',
    'This Month ✓All Credit Debit # Savings XXXXXX# - ₹#',
  ],
  [
    'one demat account',
    after(accounts('INVESTMENT', 'EQUITIES'), /\*5678$/),
    '✓Holdings Account Details Total Stocks and ETFs ₹ # as of # Holdings Stocks All Sectors',
    'Demat Account Number ************# Holder Details DP ID # Client ID # Primary Account Holder Ananya',
  ],
  [
    'all demat accounts',
    () => openPassbook('FULL', Screens.HOLDINGS_N_TRANSACTIONS),
    '✓Holdings Transactions Analyse your Portfolio View Now Holdings Stocks All Sectors ✓All Demats **# **# **#',
    'Triveni Software Ltd ₹ # ISIN: INE#T# No. of Shares # Market Price ₹ # Loss #% ₹ #',
    'Transactions Stocks This Month ✓All Demats **# **# **#',
    'BUY ### Quantity : #',
  ],
  [
    'transactions of a stock',
    () => openPassbook('FULL', Screens.PORTFOLIO_TRANSACTIONS, { stock, type: 'EQUITIES' }),
    'Triveni Software Ltd ₹ # ISIN: INE#T# No. of Shares # Market Price ₹ # Loss #% ₹ # This Month',
    'Triveni Software Ltd BUY ### Quantity : #',
  ],
  [
    'the analysis of the portfolio',
    () => openPassbook('FULL', Screens.PORTFOLIO_ANALYSER),
    'Portfolio Trend This Month',
    'Market Distribution All Demats #% Large Cap #% Mid Cap #% Small Cap',
    'Sector Allocation (#) All Demats',
    '# more',
  ],
  [
    'notices',
    () => openPassbook('FULL', Screens.NOTIFICATION_INBOX),
    '✓All (#) Balances (#) Consents (#) Offers (0) # Salary credited #:# AM ₹# has come',
  ],
  [
    'notices about consents',
    after(() => openPassbook('FULL', Screens.NOTIFICATION_INBOX), /^Consents/),
    '✓Consents (#) Offers (0) # Northgate Bank is late',
  ],
  [
    'all categories',
    after(() => openPassbook('FULL', Screens.SPEND_ANALYSER_TABS), '+1 more categories'),
    'All Categories Groceries #%',
    'Shopping #% Bills & Rent #%',
  ],
  [
    'the introduction',
    () => openPassbook('EMPTY', Screens.ONBOARDING),
    'All bank accounts on your fingertips View combined bank balance',
    'Completely Secure We collect data with your consent',
    'Register for DiverudIraz',
  ],
  [
    'the steps',
    () => openPassbook('EMPTY', Screens.ENROLLMENT_STEPS_SCREEN),
    'Register for DiverudIraz View all your bank accounts and equities at one place. Steps to Follow',
    "# Verify your identity via OTP # Select account(s) to add & provide consent to fetch data # Confirm linking via OTP Let's Begin",
  ],
  [
    'the mobile number',
    () => openPassbook('FULL', Screens.MOBILE_NUMBER),
    'I have read and understood the terms & conditions and I give my consent for cKYC Continue',
  ],
  [
    'the code',
    () => openPassbook('FULL', Screens.VERIFY_OTP),
    'sent a #-digit OTP on your registered mobile number # *******# Resend OTP in #s Maximum # attempts Confirm',
  ],
])('%s', async (_, open, ...texts) => {
  await open();
  await expectTexts(texts);
});
