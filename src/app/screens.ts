import type { ComponentType } from 'react';
import type { RouteName } from '#/core/routes';
import { SplashScreens } from '#/features/dashboard/SplashScreens';
import { DashboardGoals } from '#/features/goals/edit/DashboardGoals';
import { AppJourney } from '#/features/intro/AppJourney';
import { AccountLanding } from '#/features/landing/AccountLanding';
import { ChooseLanguage } from '#/features/more/language/ChooseLanguage';
import { SecurityTips } from '#/features/onboarding/securityTips/SecurityTips';
import { DashboardPreLogin } from '#/features/preLogin/DashboardPreLogin';
import { InitialScreen } from './launch/InitialScreen';
import { PlaceholderScreen } from './PlaceholderScreen';
import { Signin } from './signIn/Signin';
import { WebViewInApp } from './webView/WebViewInApp';

/**
 * The screen of every root route. The bundler runs a screen's module when its function is first called, so a
 * journey costs nothing until it is opened.
 */
export const screens: Record<RouteName, () => ComponentType> = {
  splash: () => InitialScreen,
  landing: () => AccountLanding,
  sip_calendar: () => PlaceholderScreen,
  model_portfolio: () => PlaceholderScreen,
  dashboard_pre_login: () => DashboardPreLogin,
  app_journey: () => AppJourney,
  auth: () => PlaceholderScreen,
  fd_journey: () => PlaceholderScreen,
  risk_profile: () => PlaceholderScreen,
  dashboard: () => SplashScreens,
  dashboard_goal_mapping: () => SplashScreens,
  cas: () => PlaceholderScreen,
  ntb_account: () => PlaceholderScreen,
  goal_planning: () => PlaceholderScreen,
  fund_details: () => PlaceholderScreen,
  switch_journey: () => PlaceholderScreen,
  dashboard_holdings: () => PlaceholderScreen,
  sell_journey: () => PlaceholderScreen,
  dashboard_goals: () => DashboardGoals,
  stp_journey: () => PlaceholderScreen,
  reports: () => PlaceholderScreen,
  swp_journey: () => PlaceholderScreen,
  diy_journey: () => PlaceholderScreen,
  order_history: () => PlaceholderScreen,
  family_wealth: () => PlaceholderScreen,
  pin_login: () => PlaceholderScreen,
  account_postLogin: () => PlaceholderScreen,
  kyc: () => PlaceholderScreen,
  nri_kyc: () => PlaceholderScreen,
  web_view: () => WebViewInApp,
  signInMpin: () => Signin,
  goal_detail: () => PlaceholderScreen,
  demat: () => PlaceholderScreen,
  select_goal: () => PlaceholderScreen,
  holding_details: () => PlaceholderScreen,
  rebalancing_required_details: () => PlaceholderScreen,
  align_your_portfolio: () => PlaceholderScreen,
  rebalancing_transactions: () => PlaceholderScreen,
  rebalancing_pending: () => PlaceholderScreen,
  rebalance_additional_investment: () => PlaceholderScreen,
  add_family_member: () => PlaceholderScreen,
  untagged_journey: () => PlaceholderScreen,
  map_holding_goal: () => PlaceholderScreen,
  deposit: () => PlaceholderScreen,
  success_screen: () => PlaceholderScreen,
  review: () => PlaceholderScreen,
  tax_saving_deposit: () => PlaceholderScreen,
  recurring_deposit: () => PlaceholderScreen,
  otp_verification: () => PlaceholderScreen,
  purchase_otp: () => PlaceholderScreen,
  otp_confirmation: () => PlaceholderScreen,
  security_tips: () => SecurityTips,
  sip_amount_add_to_cart: () => PlaceholderScreen,
  my_families: () => PlaceholderScreen,
  dematAccountDetails: () => PlaceholderScreen,
  pendingDematAccountsList: () => PlaceholderScreen,
  diverudiraz: () => PlaceholderScreen,
  transaction_details: () => PlaceholderScreen,
  chat_search_screen: () => PlaceholderScreen,
  top_of_mind_pdf_list: () => PlaceholderScreen,
  pdf_View_screen: () => PlaceholderScreen,
  insurance_details: () => PlaceholderScreen,
  insurance_accordion: () => PlaceholderScreen,
  choose_language: () => ChooseLanguage,
  update_nominee: () => PlaceholderScreen,
};
