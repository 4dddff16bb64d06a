import type { ComponentType } from 'react';
import { lazyComponent } from '#/components/global/lazyComponent';
import { refreshExpiredToken } from '../backend/client';
import { Web } from '../kit/SdkTemplatesIndex';
import * as screens from '../screens/SdkScreenIndex';
import { isOurToken } from '../session/tokens';
import type { ScreenName } from './Screens';

/** The consent package calls the same back-end as the passbook, in the passbook's session. */
async function loadConsent() {
  const { PellarSdkStack, registerTokenRefresh } = await import('pellar-veltra-sdk');
  registerTokenRefresh(refreshExpiredToken, isOurToken);
  return PellarSdkStack;
}

/** The screens by route, starting with the initial one. */
export const sdkScreens: Record<Exclude<ScreenName, 'sdk_portfolio_acc_details'>, ComponentType> = {
  sdk_splash: screens.Splash,
  sdk_mobileNumber: screens.MobileNumber,
  sdk_verifyOtp: screens.VerifyOtp,
  sdk_consentStatus: screens.ConsentStatus,
  sdk_home: screens.Home,
  sdk_menu: screens.Menu,
  sdk_assets: screens.Assets,
  sdk_accounts: screens.Accounts,
  sdk_transactions: screens.Transactions,
  sdk_spend_analyser_tabs: screens.SpendAnalyserTabs,
  sdk_enrollmentStepsScreen: screens.EnrollmentStepsScreen,
  sdk_web: Web,
  sdk_pellar: lazyComponent(loadConsent, null),
  sdk_onboarding: screens.Onboarding,
  sdk_error: screens.Error,
  sdk_portfolio_tabs: screens.PortfolioTabs,
  sdk_portfolio: screens.Portfolio,
  sdk_portfolio_transactions: screens.PortfolioTransactions,
  sdk_portfolio_analyser: screens.PortfolioAnalyzer,
  sdk_holdings_transactions: screens.HoldingNTransactionsTab,
  sdk_notification_inbox: screens.NotificationInbox,
};
