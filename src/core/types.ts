/** A record that one journey hands to another; who reads it knows its form. */
export type JourneyData = Record<string, unknown>;

// The customer and the phone

export interface AppUser {
  id: number;
  /** How far the customer has come on the way in: the codes of APPUSERSTATUS. */
  appUserStatus?: number;
  name?: string;
  shortName?: string;
  email?: string;
  contactNumber?: string;
  contactNumberCountryCode?: string;
  /** Whose the number and the address are: the codes of EMAILCONTACTBELONGSTO. */
  contactNumberBelongsTo?: number;
  emailBelongsTo?: number;
  /** 1 male, 2 female. */
  gender?: number;
  userCode?: string;
  mpinSetup?: boolean;
  isNomineeUpdated?: boolean;
  prioritizedGroups?: unknown[];
  remarks?: string;
  /** The last one is the account that the customer invests with. */
  primaryAccounts?: { id?: number; uniqueId?: string; riskProfileId?: number }[];
  investorDetails?: {
    appUserId?: number;
    kycStatus?: number;
    /** The customer has seen that their KYC is done. */
    isKYCDone?: boolean;
    panCardNumber?: string;
    fatcaRegistrationStatus?: number;
    identificationNumber?: string;
    birthDate?: string;
  };
}

/** What keeps this phone from being the customer's. */
export interface DeviceConflict {
  /** The customer has as many phones as the bank allows. */
  requiredExistingDeviceDeLinking?: boolean;
  /** The phone is another customer's. */
  isSomeOtherUserBindedAlready?: boolean;
  /** The phone that would have to go. */
  oldDeviceUniqueId?: string | null;
}

/** What a sign-in gives: two tokens, and whether this phone may be the customer's. */
export interface LoginTokenResponse extends DeviceConflict {
  appAccessToken?: string;
  appRefreshToken?: string;
  isDeviceCreation?: boolean;
}

/** This phone, as it describes itself; once the bank knows it, the record has an `id` and its owner. */
export interface DeviceInfo {
  id?: number;
  deviceId?: number | null;
  uniqueId?: string;
  isActive?: boolean;
  deviceType?: number;
  deviceName?: string;
  deviceModel?: string;
  osName?: string;
  osSDKVersion?: string;
  versionName?: string;
  versionCode?: string;
  appUserId?: number;
  shortName?: string;
  gender?: number;
  mpinSetup?: boolean;
  biometricSetup?: boolean;
  holdingsPresent?: boolean;
}

/** The choices that were made on a phone before anybody signed in. */
export interface PreLoginUser {
  preLoginUser: { userData?: { riskProfile?: RiskProfile } & JourneyData };
}

// Master data

/** The bank's code tables, such as `APPUSERSTATUS.userRegistered.value`. */
export type GlobalOptions = Record<string, Record<string, { value: number; name?: string; label?: string }>>;

export interface RiskProfile {
  id: number;
  name: string;
  description?: string;
  svg?: string;
  minScore?: number | string;
  maxScore?: number | string;
}

export interface FundHouse {
  id: number;
  name: string;
  logo?: string;
  /** Only a fund house with status 1 is offered. */
  status?: number;
}

export interface GoalCategory {
  id: number;
  goalType: number;
  goalTypeLabel?: string;
  category?: string;
  /** The main category of its type; the others are its sub-goals. */
  isDefault?: boolean;
  icon?: string;
  discoverIcon?: string;
  targetAmount?: number;
  tenureInMonth?: number;
  sequence: number;
}

export interface BusinessDay {
  date: string;
  businessDayEquity: boolean;
}

/** An entry of a form's list: a name to show and an id to send. Some of the bank's lists have other fields. */
export interface Option {
  id?: number;
  name?: string;
  value?: number;
  label?: string;
}

// Remote documents

export interface DocumentTimestamp {
  seconds: number;
  nanoseconds: number;
}

/** A planned upgrade of the bank's systems. */
export interface FCServerStatus {
  isFCDown: boolean;
  startTime?: DocumentTimestamp;
  endTime?: DocumentTimestamp;
}

/** When the bank is closed, and whether that holds. */
export interface MaintenanceDocument {
  isUnderMaintenance: boolean;
  underMaintenancePeriod?: { startTime: DocumentTimestamp; endTime: DocumentTimestamp };
}

export interface AppConfigs {
  isKelvaneEnabled?: boolean;
  isPRMEnabled?: boolean;
  isZTREnabled?: boolean;
  isNewNTBFlow?: boolean;
  isNestoraWomanEnabled?: boolean;
  isLuminaraModalEnabled?: boolean;
  isInsuranceToShow?: boolean;
  isCapitalGainEnabled?: boolean;
  newSebiCutOffMsg?: boolean;
  isNewTokenExpiryLogic?: boolean;
  euinTextMsgFlag?: boolean;
  euinValidationFlag?: boolean;
  isNomineeChanges_V1?: boolean;
  isScrollOnErrorInNomineeForm_V1?: boolean;
  isLingvoaCUGEnabled?: boolean;
  isMultiLangEnabledForAll?: boolean;
  commission_content?: { monthText: string; clickHerePdfUrl: string };
  isMaliciousProceedEnabled?: boolean;
  depositInterestTenures?: JourneyData[];
  FCServerStatus?: FCServerStatus;
}

export interface AppFirestoreConfigs {
  appConfigs?: AppConfigs;
  appVersionUpdateConfig?: {
    updateType?: 'flexible' | 'immediate';
    iosVersion?: string;
    androidVersion?: number;
  };
  lingvoaCugUsers?: unknown[];
}

// Links and journeys

/** A link that waits until it can be opened. */
export interface DeepLinkStatus {
  isLogin: boolean;
  page: string;
}

/** A link to one fund or offer. It waits in the cache, over a restart too. */
export interface FilterSchemeByInsIdData {
  filterSchemeData?: string;
  isLoginRequired?: boolean;
}

/** The campaign whose link opened the app. */
export interface UtmParams {
  utm_source?: string;
  utm_medium?: string;
  utm_campaign?: string;
}

/** A SIP whose day the bank moved, as the order came too late. */
export interface CutoffItem {
  instrumentId: number;
  validationMessage?: string;
  frequencyDay?: number;
}

/** Capital-gains statements that load while the customer does something else, by the name of their period. */
export interface BackgroundDownloadData {
  /** Whose they are. The links open for anybody. */
  userId?: number;
  countOfBackgroundThread: number;
  downloadData: Record<
    string,
    {
      isDownloading?: boolean;
      clientRefNumber?: string;
      mfCentralReportUrl?: string;
      isMFCentralReportDownloaded?: boolean;
      downloadCompleteTimeStamp?: number;
    }
  >;
}

// Threats to the phone

export interface MaliciousApp {
  packageName: string;
  appName: string;
}

export interface ThreatScanEvent {
  serviceName: string;
  isSafe?: boolean;
  maliciousApp?: MaliciousApp[];
}

/** An analytics event: a flat record of names and values. */
export type AnalyticsEvent = Record<string, unknown>;
