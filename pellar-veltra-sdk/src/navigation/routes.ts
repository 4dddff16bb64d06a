import { useRoute } from '@react-navigation/native';
import type { AggregatorAccount, ConsentResponse } from '../accounts/types';
import type { DepositoryRecord, Workflow } from '../settings/constants';
import type { SocketMessage } from '../socket/messages';

const routes = {
  MOBILE_NUMBER: 'pellar_sdk_mobileNumber',
  VERIFY_OTP: 'pellar_sdk_verifyOtp',
  LINKED_ACCOUNT_SCREEN: 'pellar_sdk_linkedAccounts',
  DISCOVERY_SCREEN: 'pellar_sdk_discoveryScreen',
  CONSENT_APPROVED: 'pellar_sdk_consentApproved',
  REDIRECT: 'pellar_sdk_redirect',
  MY_BANK_ACCOUNT_SCREEN: 'pellar_sdk_my_bank_account_screen',
  WEB: 'pellar_sdk_web',
  TOP_BANKS_DISCOVERY: 'pellar_sdk_top_banks_discovery',
  ACCOUNT_TYPE: 'pellar_sdk_account_type',
  ASSET_DISCOVERY: 'pellar_sdk_asset_discovery',
} as const;

export default routes;

export type RouteName = (typeof routes)[keyof typeof routes];

/** The parameters of each screen. Screens that aren't listed take none. */
export interface RouteParams {
  pellar_sdk_verifyOtp: {
    workFlow: 'VERIFY_USER' | 'LINK_ACCOUNTS';
    otpRefrence: string;
    /** The request to link accounts. If it is sent again, the bank sends another code. */
    request?: SocketMessage;
  };
  pellar_sdk_discoveryScreen: { linkedAccounts?: AggregatorAccount[] };
  pellar_sdk_consentApproved: { consentResponses: ConsentResponse[] };
  pellar_sdk_redirect: {
    /** With FETCHING_ACCOUNTS, the screen only shows that the customer has to wait. */
    workflow: keyof typeof Workflow;
    accounts: AggregatorAccount[];
    title?: string;
    description?: string;
  };
  pellar_sdk_my_bank_account_screen: { accounts: AggregatorAccount[] };
  pellar_sdk_web: { uri: string; title?: string; injectJs?: string; appBar?: boolean };
  pellar_sdk_asset_discovery: { flow: 'EQUITY'; fipIds: DepositoryRecord[] };
}

/** The parameters that the screen was opened with. */
export const useScreenParams = <Name extends keyof RouteParams>() =>
  (useRoute().params ?? {}) as Partial<RouteParams[Name]>;
