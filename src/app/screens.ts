import { type ComponentType, lazy } from 'react';
import type { RouteName } from '#/core/routes';
import { InitialScreen } from './launch/InitialScreen';
import { PlaceholderScreen } from './PlaceholderScreen';
import { Signin } from './signIn/Signin';

/** A screen whose code runs when it first opens. In the browser it is a file of its own, which comes then. */
function fetched<Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) {
  const Screen = lazy(async () => ({ default: (await load())[name] }));
  return () => Screen;
}

const loadLanding = () => import('#/features/landing/AccountLanding');

/** Has the first page after the sign-in at hand when the MPIN has been typed. */
export const prepareLanding = () => void loadLanding();

/** The screen of every root route. A journey costs nothing until it is opened. */
export const screens: Record<RouteName, () => ComponentType> = {
  splash: () => InitialScreen,
  landing: fetched(loadLanding, 'AccountLanding'),
  sip_calendar: () => PlaceholderScreen,
  model_portfolio: () => PlaceholderScreen,
  dashboard_pre_login: fetched(() => import('#/features/preLogin/DashboardPreLogin'), 'DashboardPreLogin'),
  app_journey: fetched(() => import('#/features/intro/AppJourney'), 'AppJourney'),
  auth: () => PlaceholderScreen,
  fd_journey: () => PlaceholderScreen,
  risk_profile: () => PlaceholderScreen,
  dashboard: fetched(() => import('#/features/dashboard/SplashScreens'), 'SplashScreens'),
  dashboard_goal_mapping: fetched(() => import('#/features/dashboard/SplashScreens'), 'SplashScreens'),
  cas: () => PlaceholderScreen,
  ntb_account: () => PlaceholderScreen,
  goal_planning: () => PlaceholderScreen,
  fund_details: () => PlaceholderScreen,
  switch_journey: () => PlaceholderScreen,
  dashboard_holdings: () => PlaceholderScreen,
  sell_journey: () => PlaceholderScreen,
  dashboard_goals: fetched(() => import('#/features/goals/edit/DashboardGoals'), 'DashboardGoals'),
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
  web_view: fetched(() => import('./webView/WebViewInApp'), 'WebViewInApp'),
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
  security_tips: fetched(() => import('#/features/onboarding/securityTips/SecurityTips'), 'SecurityTips'),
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
  choose_language: fetched(() => import('#/features/more/language/ChooseLanguage'), 'ChooseLanguage'),
  update_nominee: () => PlaceholderScreen,
};
