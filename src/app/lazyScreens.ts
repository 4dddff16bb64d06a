import type { FunctionComponent } from 'react';
import type { RouteName } from '#/core/navigation/routes';
import { loadPassbook } from '#/features/passbook/kelvane';

/** The routes whose screens load with the app. */
export type InitialRoute = 'splash' | 'signInMpin';

/** Loads the screen of every other route when it is first opened. */
export const loadScreen: Record<Exclude<RouteName, InitialRoute>, () => Promise<FunctionComponent>> = {
  landing: async () => (await import('#/features/landing/AccountLanding')).AccountLanding,
  sip_calendar: async () => (await import('#/features/systematicPlans/SipCalendarStack')).SipCalendarStack,
  model_portfolio: async () => (await import('#/features/goals/planning/ModelPortfolio')).ModelPortfolio,
  dashboard_pre_login: async () => (await import('#/features/preLogin/DashboardPreLogin')).DashboardPreLogin,
  app_journey: async () => (await import('#/features/intro/AppJourney')).AppJourney,
  auth: async () => (await import('./AuthScreen')).AuthScreen,
  fd_journey: async () => (await import('#/features/deposits/FdJourney')).FdJourney,
  risk_profile: async () => (await import('#/features/riskProfile/RiskProfileStack')).RiskProfileStack,
  dashboard: async () => (await import('#/features/dashboard/SplashScreens')).SplashScreens,
  dashboard_goal_mapping: async () => (await import('#/features/dashboard/SplashScreens')).SplashScreens,
  cas: async () => (await import('#/features/statementImport/Cas')).Cas,
  ntb_account: async () => (await import('./webView/TestLink')).TestLink,
  goal_planning: async () => (await import('#/features/goals/planning/GoalPlanning')).GoalPlanning,
  fund_details: async () => (await import('#/features/funds/details/FundDetails')).FundDetails,
  switch_journey: async () => (await import('#/features/orders/fromHolding/SwitchScreen')).SwitchScreen,
  dashboard_holdings: async () =>
    (await import('#/features/holdings/list/DashboardHoldings')).DashboardHoldings,
  sell_journey: async () => (await import('#/features/orders/fromHolding/SellJourney')).SellJourney,
  dashboard_goals: async () => (await import('#/features/goals/edit/DashboardGoals')).DashboardGoals,
  stp_journey: async () => (await import('#/features/orders/fromHolding/StpJourney')).StpJourney,
  reports: async () => (await import('#/features/reports/ReportScreen')).ReportScreen,
  swp_journey: async () => (await import('#/features/orders/fromHolding/SwpJourney')).SwpJourney,
  diy_journey: async () => (await import('#/features/funds/DiyJourney')).DiyJourney,
  order_history: async () => (await import('#/features/orderHistory/OrderHistory')).OrderHistory,
  family_wealth: async () => (await import('#/features/family/wealth/FamilyWealth')).FamilyWealth,
  pin_login: async () => (await import('#/features/samples/pinLogin/PinLogin')).PinLogin,
  account_postLogin: async () => (await import('./AccountPostLogin')).AccountPostLogin,
  kyc: async () => (await import('#/features/samples/kyc/Kyc')).Kyc,
  nri_kyc: async () => (await import('#/features/samples/nriKyc/NriKyc')).NriKyc,
  web_view: async () => (await import('./webView/WebViewInApp')).WebViewInApp,
  goal_detail: async () => (await import('#/features/goals/detail/GoalDetail')).GoalDetail,
  demat: async () => (await import('#/features/demat/Demat')).Demat,
  select_goal: async () => (await import('#/features/goals/mapping/SelectGoal')).SelectGoal,
  holding_details: async () => (await import('#/features/holdings/details/HoldingDetails')).HoldingDetails,
  rebalancing_required_details: async () =>
    (await import('#/features/goals/rebalancing/RebalanceRequiredDetails')).RebalanceRequiredDetails,
  align_your_portfolio: async () =>
    (await import('#/features/goals/rebalancing/AlignYourPortfolio')).AlignYourPortfolio,
  rebalancing_transactions: async () =>
    (await import('#/features/goals/rebalancing/RebalancingTransactions')).RebalancingTransactions,
  rebalancing_pending: async () =>
    (await import('#/features/goals/rebalancing/RebalancingPending')).RebalancingPending,
  rebalance_additional_investment: async () =>
    (await import('#/features/goals/rebalancing/RebalanceAdditionalInvestment'))
      .RebalanceAdditionalInvestment,
  add_family_member: async () => (await import('#/features/family/addMember/AddMember')).AddMember,
  untagged_journey: async () =>
    (await import('#/features/holdings/untagged/UntaggedInvestJourney')).UntaggedInvestJourney,
  map_holding_goal: async () => (await import('#/features/goals/MapHoldingGoal')).MapHoldingGoal,
  deposit: async () => (await import('#/features/deposits/holdings/Deposit')).Deposit,
  success_screen: async () => (await import('#/features/deposits/withdrawal/SuccessScreen')).SuccessScreen,
  review: async () => (await import('#/features/deposits/withdrawal/ReviewDetails')).ReviewDetails,
  tax_saving_deposit: async () =>
    (await import('#/features/samples/deposits/TaxSavingDeposit')).TaxSavingDeposit,
  recurring_deposit: async () =>
    (await import('#/features/deposits/details/RecurringDeposit')).RecurringDeposit,
  otp_verification: async () => (await import('#/features/cart/groups/OtpVerification')).OtpVerification,
  // Nothing opens this route: the OTP sheet is part of the screens that order.
  purchase_otp: async () => () => null,
  otp_confirmation: async () => (await import('#/features/cart/result/OtpConfirmation')).OtpConfirmation,
  security_tips: async () => (await import('#/features/onboarding/securityTips/SecurityTips')).SecurityTips,
  sip_amount_add_to_cart: async () =>
    (await import('#/features/orders/buy/SipAmountAddToCart')).SipAmountAddToCart,
  my_families: async () => (await import('#/features/family/requests/MyFamilies')).MyFamilies,
  dematAccountDetails: async () => (await import('#/features/demat/DematAccountDetails')).DematAccountDetails,
  pendingDematAccountsList: async () =>
    (await import('#/features/demat/account/DematPendingAccountDetails')).DematPendingAccountDetails,
  diverudiraz: async () => (await loadPassbook()).SdkStack,
  transaction_details: async () =>
    (await import('#/features/orderHistory/TransactionDetails')).TransactionDetails,
  chat_search_screen: async () => (await import('#/features/help/ChatSearchScreen')).ChatSearchScreen,
  top_of_mind_pdf_list: async () => (await import('#/features/articles/TopOfMindPdfList')).TopOfMindPdfList,
  pdf_View_screen: async () => (await import('#/features/articles/PDFViewScreen')).PDFViewScreen,
  insurance_details: async () => (await import('#/features/insurance/InsuranceDetails')).InsuranceDetails,
  insurance_accordion: async () =>
    (await import('#/features/insurance/InsuranceAccordionScreen')).InsuranceAccordionScreen,
  choose_language: async () => (await import('#/features/more/language/ChooseLanguage')).ChooseLanguage,
  update_nominee: async () =>
    (await import('#/features/nominees/UpdateNomineeForNewFolio')).UpdateNomineeForNewFolio,
};
