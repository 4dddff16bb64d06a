import type { ComponentType } from 'react';
import { AccountType } from '../screens/AccountType';
import { AssetDiscovery } from '../screens/AssetDiscovery';
import { ConsentApproved } from '../screens/ConsentApproved';
import { DiscoveryScreen } from '../screens/DiscoveryScreen';
import { LinkedAccountScreen } from '../screens/LinkedAccountScreen';
import { MobileNumber } from '../screens/MobileNumber';
import { MyBankAccountsScreen } from '../screens/MyBankAccountsScreen';
import { Redirection } from '../screens/Redirection';
import { TopBanksDiscovery } from '../screens/TopBanksDiscovery';
import { VerifyOtp } from '../screens/VerifyOtp';
import { Web } from '../screens/Web';
import routes from './routes';

interface SdkScreen {
  name: string;
  screen: () => ComponentType;
}

/** The screens by route. A screen's code runs when it is first opened. */
export const getSdkScreens = (): SdkScreen[] => [
  { name: routes.MOBILE_NUMBER, screen: () => MobileNumber },
  { name: routes.VERIFY_OTP, screen: () => VerifyOtp },
  { name: routes.LINKED_ACCOUNT_SCREEN, screen: () => LinkedAccountScreen },
  { name: routes.DISCOVERY_SCREEN, screen: () => DiscoveryScreen },
  { name: routes.CONSENT_APPROVED, screen: () => ConsentApproved },
  { name: routes.REDIRECT, screen: () => Redirection },
  { name: routes.MY_BANK_ACCOUNT_SCREEN, screen: () => MyBankAccountsScreen },
  { name: routes.WEB, screen: () => Web },
  { name: routes.TOP_BANKS_DISCOVERY, screen: () => TopBanksDiscovery },
  { name: routes.ACCOUNT_TYPE, screen: () => AccountType },
  { name: routes.ASSET_DISCOVERY, screen: () => AssetDiscovery },
];
