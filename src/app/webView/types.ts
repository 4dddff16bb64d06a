import type { RouteName } from '#/core/navigation/routes';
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
  /** The form's HTML. */
  kycData?: string;
  fetchGlobalOption?: GlobalOptions;
  /** The KYC form interrupts an order, which continues at `navPath`. */
  isKycFromTransaction?: boolean;
  navPath?: RouteName;
  navScreen?: string;
  navParams?: object;

  /** The bank's authentication ends at one of these URLs. `authCode` is needed to ask for its outcome. */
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

/** The outcome of the bank's authentication. */
export const CallBackStatus = nonEmpty(
  object({
    /** Null or absent while the outcome is open. */
    handleCallbackStatus: nullable(boolean),
    /** False for an existing customer with a new phone. */
    isOnboarding: boolean,
    appUserStatus: number,
    /** A string, or an object that lists what the funds' registrar is missing. */
    remarks: unknown,
    message: string,
    panAadharLinkStatus: number,
  }),
);
export type CallBackStatus = Infer<typeof CallBackStatus>;
