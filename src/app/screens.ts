import type { ComponentType } from 'react';
import { fetched } from '#/components/global/fetched';
import type { RouteName } from '#/core/routes';
import { InitialScreen } from './launch/InitialScreen';
import { Signin } from './signIn/Signin';

const loadLanding = () => import('#/features/landing/AccountLanding');

/** Has the first page after the sign-in at hand when the MPIN has been typed. */
export const prepareLanding = () => void loadLanding();

const Placeholder = fetched(
  async () => (await import('#/components/global/PlaceholderScreen')).PlaceholderScreen,
);

/** The screen of every root route. A journey costs nothing until it is opened. */
export const screens: Record<RouteName, ComponentType> = {
  splash: InitialScreen,
  landing: fetched(async () => (await loadLanding()).AccountLanding),
  sip_calendar: fetched(
    async () => (await import('#/features/systematicPlans/SipCalendarStack')).SipCalendarStack,
  ),
  model_portfolio: fetched(
    async () => (await import('#/features/goals/planning/ModelPortfolio')).ModelPortfolio,
  ),
  dashboard_pre_login: fetched(
    async () => (await import('#/features/preLogin/DashboardPreLogin')).DashboardPreLogin,
  ),
  app_journey: fetched(async () => (await import('#/features/intro/AppJourney')).AppJourney),
  auth: fetched(async () => (await import('#/features/onboarding/AuthScreen')).AuthScreen),
  fd_journey: fetched(async () => (await import('#/features/deposits/FdJourney')).FdJourney),
  risk_profile: fetched(
    async () => (await import('#/features/riskProfile/RiskProfileStack')).RiskProfileStack,
  ),
  dashboard: fetched(async () => (await import('#/features/dashboard/SplashScreens')).SplashScreens),
  dashboard_goal_mapping: fetched(
    async () => (await import('#/features/dashboard/SplashScreens')).SplashScreens,
  ),
  cas: fetched(async () => (await import('#/features/statementImport/Cas')).Cas),
  ntb_account: fetched(async () => (await import('./webView/TestLink')).TestLink),
  goal_planning: fetched(async () => (await import('#/features/goals/planning/GoalPlanning')).GoalPlanning),
  fund_details: fetched(async () => (await import('#/features/fund-details/FundDetails')).FundDetails),
  switch_journey: fetched(async () => (await import('#/features/holdingOrders/SwitchJourney')).SwitchJourney),
  dashboard_holdings: fetched(
    async () => (await import('#/features/holdings/DashboardHoldings')).DashboardHoldings,
  ),
  sell_journey: fetched(async () => (await import('#/features/holdingOrders/SellJourney')).SellJourney),
  dashboard_goals: fetched(async () => (await import('#/features/goals/edit/DashboardGoals')).DashboardGoals),
  stp_journey: fetched(async () => (await import('#/features/holdingOrders/StpJourney')).StpJourney),
  reports: fetched(async () => (await import('#/features/reports/ReportScreen')).ReportScreen),
  swp_journey: fetched(async () => (await import('#/features/holdingOrders/SwpJourney')).SwpJourney),
  diy_journey: fetched(async () => (await import('#/features/fund-discovery/DiyJourney')).DiyJourney),
  order_history: fetched(async () => (await import('#/features/orderHistory/OrderHistory')).OrderHistory),
  family_wealth: fetched(async () => (await import('#/features/family/wealth/FamilyWealth')).FamilyWealth),
  pin_login: fetched(async () => (await import('#/features/samples/pinLogin/PinLogin')).PinLogin),
  account_postLogin: fetched(
    async () => (await import('#/features/account/AccountPostLogin')).AccountPostLogin,
  ),
  kyc: fetched(async () => (await import('#/features/samples/kyc/Kyc')).Kyc),
  nri_kyc: fetched(async () => (await import('#/features/samples/nriKyc/NriKyc')).NriKyc),
  web_view: fetched(async () => (await import('./webView/WebViewInApp')).WebViewInApp),
  signInMpin: Signin,
  goal_detail: fetched(async () => (await import('#/features/goals/detail/GoalDetail')).GoalDetail),
  demat: fetched(async () => (await import('#/features/demat/Demat')).Demat),
  select_goal: fetched(async () => (await import('#/features/goals/mapping/SelectGoal')).SelectGoal),
  holding_details: fetched(async () => (await import('#/features/holdings/HoldingDetails')).HoldingDetails),
  rebalancing_required_details: fetched(
    async () =>
      (await import('#/features/goals/rebalancing/RebalanceRequiredDetails')).RebalanceRequiredDetails,
  ),
  align_your_portfolio: fetched(
    async () => (await import('#/features/goals/rebalancing/AlignYourPortfolio')).AlignYourPortfolio,
  ),
  rebalancing_transactions: fetched(
    async () =>
      (await import('#/features/goals/rebalancing/RebalancingTransactions')).RebalancingTransactions,
  ),
  rebalancing_pending: fetched(
    async () => (await import('#/features/goals/rebalancing/RebalancingPending')).RebalancingPending,
  ),
  rebalance_additional_investment: fetched(
    async () =>
      (await import('#/features/goals/rebalancing/RebalanceAdditionalInvestment'))
        .RebalanceAdditionalInvestment,
  ),
  add_family_member: fetched(async () => (await import('#/features/family/addMember/AddMember')).AddMember),
  untagged_journey: fetched(
    async () => (await import('#/features/holdings/untagged/UntaggedInvestJourney')).UntaggedInvestJourney,
  ),
  map_holding_goal: fetched(async () => (await import('#/features/goals/MapHoldingGoal')).MapHoldingGoal),
  deposit: fetched(async () => (await import('#/features/deposits/holdings/Deposit')).Deposit),
  success_screen: fetched(
    async () => (await import('#/features/deposits/withdrawal/SuccessScreen')).SuccessScreen,
  ),
  review: fetched(async () => (await import('#/features/deposits/withdrawal/ReviewDetails')).ReviewDetails),
  tax_saving_deposit: fetched(
    async () => (await import('#/features/samples/TaxSavingDeposit')).TaxSavingDeposit,
  ),
  recurring_deposit: fetched(
    async () => (await import('#/features/deposits/details/RecurringDeposit')).RecurringDeposit,
  ),
  otp_verification: fetched(
    async () => (await import('#/features/cart/groups/OtpVerification')).OtpVerification,
  ),
  // Nobody opens it: the sheet stands on the screens that order.
  purchase_otp: () => null,
  otp_confirmation: fetched(
    async () => (await import('#/features/cart/result/OtpConfirmation')).OtpConfirmation,
  ),
  security_tips: fetched(
    async () => (await import('#/features/onboarding/securityTips/SecurityTips')).SecurityTips,
  ),
  sip_amount_add_to_cart: fetched(
    async () => (await import('#/features/purchase/SipAmountAddToCart')).SipAmountAddToCart,
  ),
  my_families: fetched(async () => (await import('#/features/family/requests/MyFamilies')).MyFamilies),
  dematAccountDetails: fetched(
    async () => (await import('#/features/demat/DematAccountDetails')).DematAccountDetails,
  ),
  pendingDematAccountsList: fetched(
    async () =>
      (await import('#/features/demat/account/DematPendingAccountDetails')).DematPendingAccountDetails,
  ),
  diverudiraz: Placeholder,
  transaction_details: fetched(
    async () => (await import('#/features/orderHistory/TransactionDetails')).TransactionDetails,
  ),
  chat_search_screen: fetched(
    async () => (await import('#/features/help/ChatSearchScreen')).ChatSearchScreen,
  ),
  top_of_mind_pdf_list: fetched(
    async () => (await import('#/features/articles/TopOfMindPdfList')).TopOfMindPdfList,
  ),
  pdf_View_screen: fetched(async () => (await import('#/features/articles/PDFViewScreen')).PDFViewScreen),
  insurance_details: fetched(
    async () => (await import('#/features/insurance/InsuranceDetails')).InsuranceDetails,
  ),
  insurance_accordion: fetched(
    async () => (await import('#/features/insurance/InsuranceAccordionScreen')).InsuranceAccordionScreen,
  ),
  choose_language: fetched(
    async () => (await import('#/features/more/language/ChooseLanguage')).ChooseLanguage,
  ),
  update_nominee: fetched(
    async () => (await import('#/features/nominees/UpdateNomineeForNewFolio')).UpdateNomineeForNewFolio,
  ),
};
