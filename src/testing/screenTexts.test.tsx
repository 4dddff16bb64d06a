import { screen, userEvent } from '@testing-library/react-native';
import { useStore } from '#/core/store';
import { AccountScreen } from '#/features/more/AccountScreen';
import { seededCustomer } from '../../sandbox/bank';
import { putIntoCart } from '../../sandbox/records/cart';
import { open, openApp, show, signIn } from './phone';
import { expectTexts } from './screenTexts';

/** Opens a screen, then presses the buttons, tabs or links with these names. */
const after =
  (openScreen: () => Promise<unknown>, ...names: (string | RegExp)[]) =>
  async () => {
    await openScreen();
    for (const name of names) {
      const found = await screen.findAllByRole(/^(button|tab|radio|link)$/, { name, disabled: false });
      await userEvent.press(found[0]);
    }
  };

const dashboard = (tab: number) => () => {
  useStore.getState().setTabInitialValue(tab);
  return open('dashboard');
};
const holding = (instrumentId: number) => () => openApp('holding_details', { instrumentId });
const fund = () => open('fund_details', { instrumentId: 1002 });
const goal = () => openApp('goal_detail', { item: { id: 101002, type: 3, name: 'Dream Home' } });
const deposits = () => openApp('deposit');
const plans = () => openApp('sip_calendar');
const reports = () => openApp('reports');
const cart = (name: 'investment_cart_list' | 'investment') => () => {
  putIntoCart(seededCustomer('FULL'), [
    { fund: 'Bluechip', amount: 5000, day: 5 },
    { fund: 'Bluechip', amount: 7000 },
  ]);
  return open('diy_journey', { screen: name });
};

const CAR = { goal_amount: 1_000_000, target_months: 60, goal_name: 'Car' };

/**
 * Each screen, and what it must show to a customer who has everything: "#" stands for any date or number but 0, "✓" for
 * what is chosen.
 */
test.each<[string, () => Promise<unknown>, ...string[]]>([
  [
    'Discover',
    () => openApp('landing'),
    'Hey, Ananya New Fund Offering (NFO)',
    'from Plenvia Analysts Dream Home View more',
    '# Rate cuts and your debt funds: what changes, and what doesn’t Read Now',
    '✓Trending Life Health Motor Family Floater One cover for everyone',
    '✓Discover Dashboard More',
  ],
  [
    'More',
    () => show(<AccountScreen />),
    'Ananya View Account Details Logout',
    'Investment Profile Balanced Consolidated',
    'MF Reports New',
    'My Family Families you are tagged to # Update Nominee',
    'Preferred Language English',
  ],
  [
    'dashboard',
    dashboard(0),
    'Hey, Ananya Total Market Value ✓₹# Mutual Fund ₹# ₹# (#%) Deposits ₹# Invested Value',
    'Stocks and Bonds ₹# Market Value Linked A/c Balance ₹# View All Bank A/c Your Family Wealth ₹# V I #',
    '✓Overview',
    'Pending Family Request S B View All # Transactions in process Bought : ₹# Sold : ₹#',
    'Nestoras (#) See All Dream Home ₹# (#%) / ₹# Needs Attention Study Abroad ₹0 (0%) / ₹# In Process',
    'Dream Car ₹# (#%) / ₹# You have successfully achieved your Nestora.',
    'Product Allocation Mutual Funds # % Deposits # % Stocks and Bonds # % Asset Allocation Debt # %',
  ],
  [
    'dashboard: goals',
    dashboard(1),
    '✓Nestoras',
    'Dream Home Achieved ₹# (#%) out of ₹# Needs Attention Study Abroad Investments currently underway',
    'Dream Car Achieved ₹# (#%) out of ₹# You have successfully achieved your Nestora.',
  ],
  [
    'dashboard: holdings',
    dashboard(2),
    '✓Holdings',
    'Mutual Funds Market Value ₹# Gain ₹# (#%) # unmapped investments found Review',
    'Deposit Maturity Value ₹# Invested Value ₹# Stocks and Bonds Market Value ₹#',
  ],
  [
    'dashboard: analytics',
    dashboard(3),
    '✓Analytics',
    '✓Overall Portfolio Analytics Equity Debt Asset Allocation Debt # % Equity # %',
    'Category Allocation (Top #) Equity: Large Cap #% Equity: Flexi Cap #%',
    'Securities Exposure (Top #) Name Type Weight(%) Meghdoot Technologies Ltd Equity #% Sagarmatha',
  ],
  [
    'analytics of equity',
    after(dashboard(3), 'Equity'),
    '✓Equity Debt Equity Holdings ₹# (#%) Market Cap Distribution Large Cap # %',
    'Sector Allocation Financial Services #%',
  ],
  [
    'analytics of debt',
    after(dashboard(3), 'Debt'),
    '✓Debt Debt Holdings ₹# (#%) Characteristics Portfolio YTM(%) #%',
    'Portfolio Avg Maturity (yrs) # Portfolio Mod duration (yrs) #',
    'Instrument Type Allocation Government Securities #%',
    'Rating Profile Sovereign #%',
  ],
  ['all categories', after(dashboard(3), 'View All Allocation'), 'Others: Gold #%'],
  ['all securities', after(dashboard(3), 'View All Securities Exposure'), 'Sanjeevani Pharma Ltd Equity #%'],
  [
    'what stocks and bonds are',
    after(dashboard(0), 'Stocks and Bonds, Know More'),
    'This section shows the market value',
  ],
  [
    'mutual fund holdings',
    () => openApp('dashboard_holdings', { screen: 'mutual_fund_holdings' }),
    'Mutual Fund Holdings ✓All ₹# (₹#)',
    '✓All Equity Debt Commodities Market Value ₹# Invested Value ₹# Gain ₹# (#%) XIRR #% Keep',
    'Recommended Northstar Bluechip Fund - Regular Plan - Growth Invested Value ₹# Total Market Value ₹# (#%)',
    '(#%) Coromandel Mid Cap',
    'Last updated on #',
  ],
  [
    'what the XIRR is',
    after(() => openApp('dashboard_holdings', { screen: 'mutual_fund_holdings' }), 'XIRR'),
    'XIRR is annualized return.',
  ],
  [
    'holding',
    holding(1002),
    'Recommended Aravalli Flexi Cap Fund - Regular Plan - Growth Equity Growth Flexi Cap Folio: All',
    'Market Value ₹# Gain ₹# (#%) # day change ₹# (#%) Invested Value ₹# XIRR #% Current NAV ₹#',
    'NAV Date # LTCG ₹# STCG ₹# Units #',
  ],
  [
    'folios of a holding',
    after(holding(1002), /Folio/),
    'Select Folio ✓All Folios #/# #/# - External Holding',
  ],
  [
    'transactions of a holding',
    after(holding(1002), /^Transactions/),
    'Buy SIP Success # ₹# NAV: ₹# Units: #',
  ],
  [
    'sale',
    after(holding(1001), 'Sell', /Dream Car/, 'Continue'),
    'Market Value ₹# Units # Sellable Units # STCG ₹# LTCG ₹# Name Dream Car Nestora Target Date #',
    'Sell by ✓Amount Units Enter Amount #% if redeemed within # days',
  ],
  [
    'switch',
    after(holding(1001), /^Switch/, /Dream Car/, 'Continue'),
    'Sellable Units # STCG ₹# LTCG ₹# Name Dream Car',
    'Select To Scheme Switch by ✓Amount Units Full Amount Enter Amount',
  ],
  [
    'STP',
    after(holding(1001), /^STP/, /Dream Car/, 'Continue'),
    'Sellable Units # Name Dream Car Nestora Target Date # Select To Scheme STP Date # of every Month',
    'with total # instalments',
  ],
  [
    'SWP',
    after(holding(1001), /^SWP/, /Dream Car/, 'Continue'),
    'Sellable Units # Name Dream Car Nestora Target Date # SWP Date # of every Month',
    'with total # instalments',
  ],
  [
    'purchase',
    after(holding(1001), 'Buy'),
    'Northstar Bluechip Fund - Regular Plan - Growth View More ✓Monthly SIP Lump sum SIP Amount Rupees',
    'No. of Instalments Until I Stop Last SIP will be on #',
    'Folio #/# # SIP # Next SIP # Instalments Until I Stop',
  ],
  [
    'fund',
    fund,
    'Scheme Details Recommended Aravalli Flexi Cap Fund - Regular Plan - Growth Equity Flexi Cap Growth',
    'NAV as of # # # Day Change #% CAGR #Y #% Fund Bharat # TRI',
    '#M #Y #Y ✓#Y #Y Max',
    'Scheme Rating Value Research Rating Investment Strategy Aravalli Flexi Cap Fund invests in shares',
    'Riskometer It signifies that the funds in this category have their Principal at Very High risk',
    'AUM (Fund Size) ₹# Benchmark Bharat # TRI Inception Date # Lock In Time No Lock-In Min SIP ₹#',
    'Min Lump sum ₹# Expense Ratio #% Return Since Launch #% Exit Load #% if redeemed within # days',
    'Alpha #% Beta #% Sharpe #% Sortino #% Std. Dev. # %',
    'Investment Duration # Years ₹# #% annualised returns ₹# Invested across # years',
    'Asset Allocation # Equity # % Cash # % Market Cap Distribution as of # Large cap # %',
    'Sector Allocation as of # Financial Services #%',
    'Securities Exposure (Top #) as of # Instrument Asset Weight(%) Sagarmatha Bank Ltd Equity #%',
    'Returns # % # % # %',
    'Standard Deviation # % # % # % Sharpe Ratio #Y # % # % # %',
    'Top # Holdings (%) #% Top # Sectors (%) #% P/E # P/B #',
    'Devika Rathore Since #',
    'Aravalli Mutual Fund Asset Management Company Email : care@funds.example Phone : #',
  ],
  ['what CAGR means', after(fund, 'What does CAGR mean?'), 'CAGR represents'],
  ['returns of a lump sum', after(fund, 'Lump sum'), '✓Lump sum Amount (Lump sum) ₹#', '#Y Return #% ₹#'],
  ['fund manager', after(fund, /Devika/), 'Education MBA (Finance) Experience #', 'Funds Managed Aravalli'],
  [
    'funds',
    () => open('diy_journey', { screen: 'filter' }),
    '✓All Recommended # Mutual Fund Schemes',
    'Aravalli Flexi Cap Fund - Regular Plan - Growth + Add # Equity Equity: Flexi Cap Return (#Y) #%',
    'Return (#Y) #% AUM (Cr) ₹#',
  ],
  [
    'new funds',
    () => open('diy_journey', { screen: 'nfo_tabs' }),
    '✓Open Now',
    'Upcoming NFO ✓All Recommended # Mutual Fund Schemes # Recommended Veltra Innovation Fund',
    'Equity Growth Thematic Buy Launch Date # Closing Date #',
  ],
  [
    'goal',
    goal,
    'Nestora Details Dream Home # ₹# (#%) ₹# Current Target ✓Overview',
    'In Process Rebalancing You cannot',
    'Investment Details Market Value ₹# Invested Value ₹# Gain ₹# (#%) XIRR #%',
    'Product Allocation Mutual Funds # % Asset Allocation Equity # %',
  ],
  ['holdings of a goal', after(goal, 'Holdings'), '✓All Equity Debt Commodities Recommended Aravalli'],
  ['details of a goal', after(goal, 'Edit'), 'Min ₹# Max ₹# Target Year # Years ('],
  [
    'new goal',
    () => open('goal_planning', { screen: 'investment', params: CAR }),
    'Car Target of ₹# by # Your investment profile is Balanced',
    'We recommend an SIP of ₹# or lump sum of ₹#',
    '✓Monthly SIP',
  ],
  [
    'deposits',
    deposits,
    'Deposits ✓All FD RD Tax Saver FD Invested Amount ₹# Maturity Amount ₹# Total Deposits # As on #',
    'REGULAR FD XXXX XXXX XX# Invested Amount ₹# @#% p.a. Maturing on # #Y+ left',
  ],
  [
    'deposit',
    after(deposits, /REGULAR FD ₹1,50/),
    'FD Details Invested Amount ₹# Maturing on # #Y+ left Maturity Amount ₹# FD A/c Number XXXX XXXX XX#',
    'Interest Rate #% p.a. Start Date # Interest Payout On Maturity Nominee Deepa Raghunathan Maturity',
  ],
  [
    'withdrawal of a deposit',
    after(deposits, /REGULAR FD ₹1,50/, 'Break Deposit'),
    'Amount Receivable ₹# Credit to A/c Number XXXX XXXX XX# A/c Holder Ananya Raghunathan',
    'Interest Earned ₹# Interest Rate #% p.a. Penalty Charges: ₹#',
  ],
  [
    'new deposit',
    () => openApp('fd_journey'),
    '✓FD',
    'Min ₹# & Max ₹# (In multiples of #) Tenure # Y # M 0 D You’d earn interest @ #% p.a.',
    'Interest Rates #M @#% ✓#M @#%',
    'Payout On Maturity Maturity Instructions Renew Principal & Interest Available account balance: ₹#',
    "you'll receive ₹# @#% p.a.",
  ],
  [
    'SIPs',
    plans,
    '✓SIP',
    'You have # active SIPs and # paused SIP',
    'Recommended Aravalli Flexi Cap Fund - Regular Plan - Growth Folio: #/# Equity Flexi Cap Growth',
    'Monthly SIP ₹# Last Paid On # Next Due #',
  ],
  [
    'SIP',
    after(plans, /Godavari/),
    'SIP Details Active Godavari Gilt Fund - Regular Plan - Growth Folio: #/# Debt Gilt Growth',
    'Monthly SIP ₹# Last Paid On # Next Due # SIP',
    'SIP Creation Date # End Date # Paid instalment #/# Mapped Nestoras Golden Years',
  ],
  [
    'STPs',
    after(plans, 'STP'),
    '✓STP',
    'You have # active STP Harbour Liquid Fund - Regular Plan - Growth Harbour Gold Savings Fund',
    'Monthly STP ₹# Last Transfer # Next Transfer # Recommended Expired',
  ],
  ['SWPs', after(plans, 'SWP'), '✓SWP', 'Monthly SWP ₹# Next Withdrawal # End Date #'],
  [
    'order history',
    () => openApp('order_history'),
    'Order History #',
    'Sell Lump sum Harbour Liquid Fund - Regular Plan - Growth Order Initiated ₹# # + Buy',
    'Sent to AMC ₹#',
    'Success ₹#',
  ],
  [
    'order',
    after(() => openApp('order_history'), /Harbour Liquid/),
    'Sell Lump sum Order Initiated Harbour Liquid Fund - Regular Plan - Growth Lump sum Amount ₹#',
    'Units - NAV - NAV Date - Folio #/# Order ID PLV# Information will be updated',
  ],
  [
    'cart',
    cart('investment_cart_list'),
    'Investment Cart Assisted by someone from Veltra Bank? I hereby confirm',
    '# SIP (₹#) # Lump sum (₹#) # SIP to Start ₹# Recommended ✓Northstar',
    'Folio #/# SIP Amount ₹# SIP Date # Instalments # # SIP will be debited on #',
    'Lump sum Amount ₹# Edit Details',
    'Available account balance: ₹#',
    '₹# Amount Payable Place Order',
  ],
  ['terms in the cart', after(cart('investment_cart_list'), /Terms/), 'Past returns are no indication'],
  ['cart of a goal', cart('investment'), 'Cart ✓SIP # SIP # Lump sum #', 'Edit SIP Amount ₹# SIP Date #'],
  ['reports', reports, 'Statement Powered by MF Central Now for your external investments also Transactions'],
  [
    'report of capital gains',
    after(reports, /Capital Gain/),
    'Select Investment Type All Mutual Fund Investments Powered by MF Central',
    'Current FY (##) From',
  ],
  [
    'report of holdings',
    after(reports, /Holding Statement/),
    'Date # Your report shall be delivered to a****a@example.com in excel format',
  ],
  ['report of transactions', after(reports, /^Transactions/), 'Current Financial Year (##)'],
  [
    'earlier reports',
    () => open('reports', { screen: 'mf_central_cg_history' }),
    'Downloaded Just Now',
    'Downloaded on #',
  ],
  [
    'demat accounts',
    after(() => openApp('demat'), 'View Analysis'),
    'Stocks and Bonds Market Value ₹# Include Mutual Funds',
    'Stocks (#%) ₹# Bonds & Others (#%) ₹#',
    'Accounts IN## Current Value ₹# View Analysis',
  ],
  [
    'demat account',
    after(() => openApp('demat'), /Holdings IN300513/),
    '✓Holdings Holdings Account Details',
    'Sagarmatha Bank Ltd ISIN: INE# Current Value ₹# Quantity (Scrip Type) # (Equity)',
  ],
  [
    'owner of a demat account',
    after(() => openApp('demat'), /Holdings IN300513/, 'Account Details'),
    'IN## DP ID: IN# Client ID: # Holder Details Primary Account Holder Ananya Raghunathan',
  ],
  [
    'family wealth',
    () => openApp('family_wealth'),
    'Family Wealth Market Value ₹# Invested Value ₹# Gain ₹# (#%) Sync ✓Family Members',
    '# Requests waiting for approval A Ananya Raghunathan You Market Value ₹# Invested Value ₹# Gain ₹# (#%) XIRR #% V Vikram',
    'Meenakshi has no investments',
  ],
  [
    'holdings of the family',
    after(() => openApp('family_wealth'), 'Overall Holdings'),
    '✓Mutual Funds FD Demat Recommended Northstar Bluechip Fund - Regular Plan - Growth Market Value ₹#',
  ],
  [
    'family',
    () => openApp('my_families'),
    '# Requests waiting for approval # Requests to join Plenvia family pending Members',
    'D Deepa Raghunathan Exit Family',
  ],
  [
    'account details',
    () => open('account_postLogin', { screen: 'account_details' }),
    'Ananya KYC Verified Bank Details Customer ID # Account Number **********# IFSC VLTR#',
    'Personal Details PAN ABC*****#F Name Ananya Raghunathan',
    'Gender Female Mobile Number *****# Marital Status Married',
    'Permanent Address #',
    'Occupation Private sector service Source of Funds Salary Gross Annual Income #',
    'Country of tax residency India Tax Residency Singapore',
    'Nominee Karthik Raghunathan Relation Spouse Date of Birth #/#/# Holding # %',
  ],
  [
    'investment profiles',
    () => open('risk_profile', { screen: 'select_risk_profile', params: { riskProfileName: 'Balanced' } }),
    '✓Balanced Equity and debt',
    'Confirm Retake Questionnaire',
  ],
  [
    'insurance',
    () => open('insurance_details', { params: { item: { id: 1 }, selectedLobId: 1 } }),
    'Term Life Belvoria Term Life Secure By Belvoria Life Cover from ₹#',
  ],
  [
    'questions for the investment profile',
    () => open('risk_profile', { screen: 'evaluate_risk_profile' }),
    'Question #/# How long can you leave this money invested? Less than a year',
  ],
  [
    'basket for a goal',
    () =>
      open('goal_planning', {
        screen: 'review_investment_basket',
        params: { ...CAR, goal_data: { id: 101002 }, risk_profile_id: 3, tenure_id: 49, sip_amount: 20_000 },
      }),
    'Select Basket ✓Basket #',
    '# SIPs (₹#) # SIPs to Start ₹# Recommended ✓Northstar',
  ],
  [
    'review of an account',
    () => open('auth', { screen: 'details_review' }),
    'Review Bank Details Account Number # Holding Type Single Personal Details Marital Status Single',
    'Nominee # Karthik Raghunathan #% Holding',
  ],
  [
    'phones',
    () => open('account_postLogin', { screen: 'registered_devices' }),
    'Date of registration: # | #',
  ],
  [
    'notifications',
    () => open('account_postLogin', { screen: 'manage_notifications' }),
    'Orders When an order',
  ],
  [
    'settings',
    () => open('account_postLogin', { screen: 'settings' }),
    'Security & Privacy Biometric Change mPIN',
  ],
  ['help', () => open('chat_search_screen'), 'Find Answers! How do I start a SIP?'],
  ['goals to choose from', () => open('goal_planning'), 'Create your own Luminara Dream Car Dream Home'],
  ['articles', () => open('top_of_mind_pdf_list'), '# Rate cuts and your debt funds', 'ARTICLE VAULT #'],
])('%s', async (_, openScreen, ...texts) => {
  await signIn('FULL');
  await openScreen();
  await expectTexts(texts);
});
