import type { RouteName } from '#/core/routes';
import {
  boolean,
  type Id,
  type Infer,
  nonEmpty,
  nullable,
  number,
  object,
  string,
  unknown,
} from '#/core/schema';
import type { GlobalOptions } from '#/core/types';

/** The parameters of the route "web_view". They decide which page opens, and where it leads. */
export interface WebViewRouteParams {
  uri?: string;

  /** The KYC form of the sign-up. With `isUpdateKYC`, it is for a customer who already has an account. */
  kyc?: boolean;
  isUserOnboarded?: boolean;
  isUpdateKYC?: boolean;
  /** The form itself. */
  kycData?: string;
  fetchGlobalOption?: GlobalOptions;
  /** The form of an order, which goes on at `navPath`. */
  isKycFromTransaction?: boolean;
  navPath?: RouteName;
  navScreen?: string;
  navParams?: object;

  /** The bank's authentication ends at one of these addresses. `authCode` is needed to ask for its outcome. */
  successUrl?: string;
  failureUrl?: string;
  authCode?: string;
  deviceId?: Id;
  isNtb?: boolean;

  /** A page of the bank's broking arm. */
  ztrRedirect?: boolean;
  holdingStatementData?: unknown[] | null;
  tag?: string;

  /** Plain pages. */
  phoneNumberTermsAndConditions?: boolean;
  phoneNumberPrivacyPolicy?: boolean;
}

/** How the bank's authentication came out. */
export const CallBackStatus = nonEmpty(
  object({
    /** Null or absent while the outcome is open. */
    handleCallbackStatus: nullable(boolean),
    isOnboarding: boolean,
    appUserStatus: number,
    /** A text, or a record of what the funds' registrar lacks. */
    remarks: unknown,
    message: string,
    panAadharLinkStatus: number,
  }),
);
export type CallBackStatus = Infer<typeof CallBackStatus>;
