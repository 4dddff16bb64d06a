import { useRoute } from '@react-navigation/native';
import type { Theme } from '#/components/packages/theme';
import type { EquityHolding } from '../accounts/types';
import type { AssetClass, HoldingKind } from '../settings/constants';
import type { ErrorType } from './errors';

/** The passbook's screens. `PORTFOLIO_ACC_DETAILS` isn't a screen of its own: two views use this name in the log. */
export const Screens = {
  MOBILE_NUMBER: 'sdk_mobileNumber',
  HOME: 'sdk_home',
  ERROR: 'sdk_error',
  MENU: 'sdk_menu',
  ASSETS: 'sdk_assets',
  TRANSACTIONS: 'sdk_transactions',
  ACCOUNTS: 'sdk_accounts',
  SPEND_ANALYSER_TABS: 'sdk_spend_analyser_tabs',
  WEB: 'sdk_web',
  CONSENT_STATUS: 'sdk_consentStatus',
  VERIFY_OTP: 'sdk_verifyOtp',
  SPLASH: 'sdk_splash',
  PELLAR: 'sdk_pellar',
  ENROLLMENT_STEPS_SCREEN: 'sdk_enrollmentStepsScreen',
  ONBOARDING: 'sdk_onboarding',
  PORTFOLIO_TABS: 'sdk_portfolio_tabs',
  PORTFOLIO: 'sdk_portfolio',
  PORTFOLIO_ACC_DETAILS: 'sdk_portfolio_acc_details',
  PORTFOLIO_TRANSACTIONS: 'sdk_portfolio_transactions',
  PORTFOLIO_ANALYSER: 'sdk_portfolio_analyser',
  HOLDINGS_N_TRANSACTIONS: 'sdk_holdings_transactions',
  NOTIFICATION_INBOX: 'sdk_notification_inbox',
} as const;

export type ScreenName = (typeof Screens)[keyof typeof Screens];

/** The account whose transactions or holdings a screen shows. */
interface AccountParams {
  type?: AssetClass;
  subType?: string;
  linkRefNo?: string;
  /** The funds in a demat account have links of their own. */
  etfLinkRefNo?: string[];
  status?: string;
}

/** The parameters of each screen. Screens that aren't listed take none. */
export interface ScreenParams {
  sdk_assets: { type: AssetClass };
  sdk_accounts: { type: AssetClass; subType: string };
  sdk_transactions: AccountParams;
  sdk_portfolio_tabs: AccountParams;
  sdk_portfolio: { linkRefNo?: string };
  sdk_portfolio_transactions: {
    stock: EquityHolding;
    type: HoldingKind;
    /** Left out: all demat accounts. */
    linkRefNoList?: string[];
  };
  sdk_web: { uri: string; title?: string; injectJs?: string; appBar?: boolean };
  sdk_error: { type?: ErrorType };
  sdk_pellar: PellarSdkParams;
}

/** The parameters of the consent package's route. */
export interface PellarSdkParams {
  context: {
    mobileNumber: string;
    token: string;
    signedInUser: boolean;
    parentAppName: string;
    channel: string;
    pan: string;
    /** One of `PellarFlow`; empty when the customer chooses. */
    flow: string;
    channelAssetMapping: string[];
  };
  theme: Theme;
  language: string;
  environment: string;
  cugUser: boolean;
}

/** The parameters that the screen was opened with. */
export const useScreenParams = <Name extends keyof ScreenParams>() =>
  (useRoute().params ?? {}) as Partial<ScreenParams[Name]>;
