// Everything here is a plain value and nothing is imported: the texts name some of them. What depends on the device
// or on the build is in `platform/build`.

// The bank, its documents and its topics

export const PV_FCM_TOPIC = 'plenvia';
/** The passbook's notices. */
export const KV_FCM_TOPIC = 'diverudiraz';

export const fireStoreConfigs = {
  appFirestoreConfigs: { collection: 'plenvia', documentId: 'appConfigs' },
  maintenance: { collection: 'plenvia', documentId: 'maintenance' },
  messages: { collection: 'plenvia', documentId: 'messages' },
};

export const APP_LOCALES = { hi: 'hi' } as const;

// Timing and paging

/** The base delay of the app's short timers, in milliseconds; the others are whole multiples of it. */
export const GLOBAL_TIMEOUT = 500;
export const NAVIGATION_DELAY = 100;
/** Without a touch, or in the background, for this long: the MPIN is asked for again. */
export const defaultInActiveTime = 300_000;
export const CALENDAR_PAGINATION_LIMIT = 10;

/** The Android version from which notifications need the customer's permission. */
export const androidVersion33 = 33;

// Dates

export const IST_TIMEZONE = 'Asia/Kolkata';

/** Each pattern both writes and reads a date. */
export const dateFormats = {
  YYYY_MM_DD: 'YYYY-MM-DD',
  YYYYMMDD_DASH: 'YYYY-MM-DD',
  YYYYMMDD: 'YYYYMMDD',
  DDMMYYYY_SLASH: 'DD/MM/YYYY',
  DDMMYYYY_DASH: 'DD-MM-YYYY',
  DDMMMYYYY_DASH: 'DD-MMM-YYYY',
  DDMMMYYYY_SPACE: 'DD MMM YYYY',
  DDMMMYYYY_SPACE_COMMA: 'DD MMM, YYYY',
  DDMMMYYYY_SPACE_WITH_COMMA: 'DD MMM, YYYY',
  DMMMYYYY_SPACE: 'D MMM YYYY',
  DOMMMYYYY_SPACE: 'Do MMM YYYY',
  DOMMMMYYYY_SPACE: 'Do MMMM YYYY',
  DDMMMMYYYY_SPACE: 'DD MMMM YYYY',
  DOMMMM: 'Do MMMM',
  DOMMM_h_mm_A: 'Do MMM, h:mm A',
  hhmmAOnDDMMYYYY_SLASH: 'hh:mm A [on] DD/MM/YYYY',
  YYYY_MM_DD_mmsssssZ: 'YYYY-MM-DD[T]HH:mm:ss.SSSZ',
  YYYYMMDD_HH_mm: 'YYYY-MM-DD HH:mm',
  DO: 'Do',
  D: 'D',
  DD: 'DD',
  YYYY: 'YYYY',
  MMMYYYY_SPACE: 'MMM YYYY',
  MMMYY_SPACE: 'MMM YY',
  MMMDDYYYY_SPACE: 'MMM DD YYYY',
  DDMMMYY_SPACE: 'DD MMM YY',
  DDMMMYY_DASH: 'DD-MMM-YY',
  DDMMMyyyy_SPACE: 'DD MMM YYYY',
  DDMMMYYYY: 'DDMMMYYYY',
  SPACE_OF_MMM: ' MMM',
  ONLY_MMM: 'MMM',
} as const;

export const DateUnits = {
  YEARS_UNIT: 'years',
  YEAR_UNIT: 'year',
  MONTHS_UNIT: 'months',
  MONTH_UNIT: 'month',
  M_UNIT: 'M',
  DAYS_UNIT: 'days',
  MINUTES_UNIT: 'minutes',
} as const;

// Texts in place of values

export const HYPHEN_PLACEHOLDER = '-';
export const EmptyBal = '₹ --';
export const ZeroRupees = '₹0.00';

// The customer

export const USER_STATUS = {
  LOGGED_IN: 'Logged In',
  GUEST: 'Guest',
  TYPE_NTB: 'NTB',
  TYPE_ETB: 'ETB',
  UNKNOWN: 'Unknown',
} as const;

/** The `appUserStatus` of people who are new to the bank. */
export const NEW_TO_BANK = 2;

export const appUserOnboardingStages = { pan: 'pan', BlockCustomer: 'BlockCustomer' } as const;

/** The progress of the sign-up from 0 to 1, by `appUserStatus`. */
export const appUserStatusStages: Record<number, number> = {
  2: 0.1,
  3: 0.2,
  7: 0.4,
  8: 0.5,
  9: 0.6,
  10: 0.7,
  26: 0.7,
  11: 0.8,
  12: 0.9,
  13: 1,
};

export const GENDER_TYPE = { FEMALE: 2 } as const;

export const PAN_AADHAAR_STATUS_TYPE = {
  OPERATIVE: 'OPERATIVE',
  NOT_FOUND: 'NOT_FOUND',
  NOT_OPERATIVE: 'NOT_OPERATIVE',
  PENDING: 'PENDING',
} as const;

/** The analytics channel of the introduction's screens. */
export const currentChannel: Record<string, string> = {
  landing: 'introduction',
  splash: 'introduction',
  'launch screen': 'introduction',
  'just\u00a0explore the app': 'introduction',
  "we'll keep you ahead": 'introduction',
};

// What the back-end answers

export const ApiVersions = { V1: 'v1' } as const;
export const error_status_code_401 = 401;
/** The `systemcode` of refusals that the app has its own answer to. */
export const PRM_ERROR_CODE = 1600;
export const SAME_DAY_SIP_ERROR_CODE = 1541;
export const ADVISORY_CUSTOMER_NOT_ALLOWED_TO_TRANSACT = 1551;
export const CUSTOMER_ID_NOT_FOUND_TO_ADVISORY_CHECK = 1552;
export const ERROR_EUIN_MAPPING_FOR_THE_RM_REFERRAL_CODE_CAPTURED = 1553;
export const cutoff_time_exceeded = 'cutoff_time_exceeded';
export const AppString = { SIGNATURE_ALREADY_EXITS: 'Signature already Exits!' } as const;
export const Falure_Status = 'FAILURE';

// Limits of an order when the fund gives none: rupees, units, instalments

export const DEFAULT_MIN_AMOUNT = 500;
export const DEFAULT_MAX_AMOUNT = 1_000_000_000;
export const DEFAULT_MAX_AMOUNT_DIY = 1_000_000_000;
export const DEFAULT_AMOUNT_MULTIPLIER = 1;
export const DEFAULT_MIN_QUANTITY = 0.001;
export const DEFAULT_MAX_QUANTITY = 10_000_000_000;
export const DEFAULT_QUANTITY_MULTIPLIER = 0.001;
/** A SIP that runs until the customer stops it; none is longer. */
export const DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT = 360;

// Goals

export const MIN_GOAL_TARGET_AMOUNT = 10_000;
export const MAX_GOAL_TARGET_AMOUNT = 1_000_000_000;
export const amountSlider = { min: 100_000, max: 200_000_000, steps: 50_000 } as const;
/** In months. */
export const yearSlider = { min: 12, max: 840, steps: 3 } as const;
/** In percent, as typed. */
export const defaultInflationRate = '5';
/** A projection below this share of the target, in percent, misses it. */
export const goalAchievementPercentage = 100;
export const GOAL_UNMAPPED = 'Unmapped';
export const GOAL_ITEM = { UNMAPPED_GOAL: 1, MODEL_PORTFOLIO: 99 } as const;
export const customGoalId = 10;
export const GOAL_CATEGORY_TYPE = { CREATE_YOUR_OWN: customGoalId, LUMINARA_CATEGORY: 11 } as const;

// Journeys and the cart

/** The dashboard's tabs by their places. */
export const DASHBOARD_TAB = { goals: 1, holdings: 2 } as const;
export const flowGoalPlanning = 'GoalPlanning';
export const modelPortfolio = 'ModelPortfolio';
export const typeBasket = 'basket';
export const typeCart = 'cart';
export const typeRebalancing = 'rebalancing';
export const sip = 'sip';
export const lumpsum = 'lumpsum';
export const CART_TYPE = { nfo: 'nfo', holding: 'holding', fund_analytics: 'fund_analytics' } as const;

// Funds, plans and holdings

export const mutualFundsPlanType = 2;
/** The category of the tax savers (ELSS), whose units are locked in for three years by law. */
export const TAX_SAVER_CATEGORY = 23;
/** The plans of a model portfolio run for five years. */
export const MODEL_INSTALMENT_COUNT = 60;
export const lumpsumTransactionSubType = 1;
export const SIPTransactionSubType = 2;
export const MF_TXN_SUB_TYPE = {
  SIP_TXN_SUB_TYPE: SIPTransactionSubType,
  LUMPSUM_TXN_SUB_TYPE: lumpsumTransactionSubType,
} as const;
export const mutualFundSchemesConstant = { SIP_TYPE: 1, STP_SIP_TYPE: 2, SWP_SIP_TYPE: 3 } as const;
export const SIP_TYPE_IDENTIFIERS = { MONTHLY: 4 } as const;
export const SYS_METHOD_TYPE = { STP: 2, SWP: 3 } as const;
export const FUND_STATUS_TYPE = { ACTIVE: 2, PAUSED: 3, STOPPED: 7, EXPIRED: 4 } as const;
export const SipStatus = {
  ACTIVE: 'Active',
  PAUSED: 'Paused',
  STOPPED: 'Stopped',
  EXPIRED: 'Expired',
} as const;

/** The theme colours of a plan's badge, by its status. */
export const FUND_STATUS_COLOR_MAP = {
  [FUND_STATUS_TYPE.ACTIVE]: { colorText: 'activeStatusText', backgroundColor: 'activeStatusColor' },
  [FUND_STATUS_TYPE.PAUSED]: { colorText: 'warning_800', backgroundColor: 'pauseStatusColor' },
  [FUND_STATUS_TYPE.EXPIRED]: { colorText: 'expiredStatusText', backgroundColor: 'text_100' },
  [FUND_STATUS_TYPE.STOPPED]: { colorText: 'stopStatusText', backgroundColor: 'stopStatusColor' },
} as const;

export const RECOMMENDATIONTYPE = {
  buy: { value: 1, label: 'BUY', sequence: 1 },
  hold: { value: 2, label: 'HOLD', sequence: 2 },
  sell: { value: 3, label: 'SELL', sequence: 3 },
  immediatesell: { value: 4, label: 'IMMEDIATESELL', sequence: 4 },
} as const;

/** The buying side of a switch. Lists of orders only show the selling side. */
export const switchInTranscationId = 12;

/** The bank's codes for scheme options: Z growth, Y reinvestment, N payout. */
export const schemeOptionsKeys = {
  type: 'schemeOption',
  allLabel: 'All',
  growthLabel: 'Growth',
  idcwLabel: 'IDCW',
  allKey: ['Z', 'Y', 'N'],
  growthKey: ['Z'],
  idcwKey: ['Y', 'N'],
};

export const nfoKeys = {
  nfoOpen: 'nfoOpen',
  nfoUpcoming: 'nfoUpcoming',
  typeNfo: 'nfo',
  defaultNfoSchemeOption: schemeOptionsKeys.growthKey,
};

export const brokerType = { xka: 'XKA', external: 'EXTERNAL' } as const;
export const all = 'all';
export const plenvia = 'plenvia';
export const xka = 'xka';
export const external = 'external';
export const Mutual_Funds = 'mutual_funds';
export const investmentOverviewCardDataListType = {
  INVESTED_VALUE: 'INVESTED_VALUE',
  GAIN: 'GAIN',
  XIRR: 'XIRR',
} as const;

// Deposits

export const depositType = { FD: 'FD', RD: 'RD', fd: 'fd', rd: 'rd', tsfd: 'tsfd' } as const;
export const taxSavingType = { TD: 'TD', TS: 'TS' } as const;
export const depositeOtpSendType = { mobileNo: 'mobileNo', emailID: 'emailID' } as const;
export const depositFilterTypes = {
  interestRate: 'interestRate',
  maturityAmount: 'maturityAmount',
  timeToMaturity: 'timeToMaturity',
} as const;

/** A row of a deposit is known by its title. */
export const depositTitleType = {
  Interest_Rate: 'Interest Rate',
  Maturity_Date: 'Maturity Date',
  Maturity_Amount: 'Maturity Amount',
  Interest_Payout: 'Interest Payout',
  Upcoming_Deposit: 'Upcoming Deposit',
  Tenure: 'Tenure',
  Tax_Saving_FD_Deposit: 'Tax Saving FD Deposit',
  Start_Date: 'Start Date',
  RD_AC_Number: 'RD A/c Number',
  Nominee: 'Nominee',
  Monthly_Instalment: 'Monthly Instalment',
  Monthly_Deposit: 'Monthly Deposit',
  Maturity_Instructions: 'Maturity Instructions',
  Investment: 'Investment',
  Instalment_Date: 'Instalment Date',
  Instalment_Amount: 'Instalment Amount',
  Instalment: 'Instalment',
  FD_AC_Number: 'FD A/c Number',
  Debit_Form: 'Debit From',
  AC_Number: 'A/c Number',
} as const;

export const reviewDepositTitles = {
  creditAcNumber: 'Credit to A/c Number',
  acHolder: 'A/c Holder',
  interestEarned: 'Interest Earned',
} as const;

// Reports

/** How a capital-gains statement stands. */
export const STATEMENT_DOWNLOAD_STATUS = {
  STATUS_OTP_GENERATED: 'OTP_GENERATED',
  NOT_GENERATED: 'NOT_GENERATED',
  OTP_VERIFIED: 'OTP_VERIFIED',
  STATUS_DOWNLOAD_READY: 'DOWNLOAD_READY',
  STATUS_GENERATION_IN_PROGRESS: 'GENERATION_IN_PROGRESS',
  GENERATION_TAKING_LONGER_TIME: 'GENERATION_TAKING_LONGER_TIME',
  STATUS_GENERATION_NO_DATA: 'NO_DATA',
  STATUS_TECHNICAL_ERROR: 'TECHNICAL_ERROR',
} as const;

// Nominees and insurance

/** The possible guardians of a nominee who is a minor. */
export const minorRelation_MF = [
  { id: 1, name: 'Father' },
  { id: 2, name: 'Mother' },
  { id: 3, name: 'Court Appointed Legal Guardian' },
];
export const minorRelation_Deposits = minorRelation_MF;

export const downloadNomineeFormStatus = {
  DOWNLOAD_IN_PROGRESS: 'DOWNLOAD_IN_PROGRESS',
  DOWNLOAD_SUCCESS: 'DOWNLOAD_SUCCESS',
  DOWNLOAD_IN_FAILED: 'DOWNLOAD_IN_FAILED',
} as const;

export const Insurance_Constants = {
  TRENDING: 'trending',
  TRENDING_INSURANCE: 'Trending Insurance',
} as const;

// Addresses

export const support_email_id = 'support@plenvia.example';
export const casMailboxAddress = 'cas@plenvia.example';
export const bank_arn = 'ARN-10482';
export const bank_arn_registered_on = '04-Aug-2008';
export const bank_arn_valid_till = '03-Aug-2029';
export const privacy_policy_url = 'https://www.veltrabank.example/privacy-policy';
export const secure_banking_tips_url = 'https://www.veltrabank.example/secure-banking-tips';
export const terms_n_condition_url = 'https://www.veltrabank.example/plenvia/mutual-funds-terms';
export const terms_n_condition_fd = 'https://www.veltrabank.example/plenvia/deposits-terms';
export const plenvia_tnc_url = 'https://www.veltrabank.example/plenvia/terms';
export const plenvia_consent_url_ccms = 'https://www.veltrabank.example/consent/plenvia';
export const other_products_consent_url_ccms = 'https://www.veltrabank.example/consent/other-products';
export const commision_structure_personal_invest_mutual_funds =
  'https://www.veltrabank.example/invest/mutual-funds';
export const commision_structure_ndml = 'https://kra.ndml.example/kyc-details';
export const commision_structure_camskra = 'https://kra.cams.example/kyc-details';
export const commision_structure_cvlkra = 'https://kra.cvl.example/kyc-details';
export const commission_structure_scheme_wise =
  'https://www.veltrabank.example/invest/scheme-wise-commission.pdf';
export const saving_account_url = 'https://www.veltrabank.example/savings-account/open';
export const ntb_account_form_url = 'https://www.veltrabank.example/savings-account/opening-form';
export const ztrRedirectOpenAccountUrl = 'https://www.veltrasecurities.example/open-account';
export const find_branch_url = 'https://www.veltrabank.example/branches';
export const pan_aadhar_link_url = 'https://www.incometax.example/link-aadhaar';
export const UPDATE_KYC = 'https://www.veltrabank.example/kyc/update';
export const UPDATE_NOMINEE_FORM = 'https://www.veltrabank.example/forms/nomination.pdf';
export const mfCentralLink = 'https://www.mfcentral.example';
export const generate_cas_url = 'https://www.registrar.example/consolidated-account-statement';
export const sid_kim_url = 'https://www.veltrabank.example/invest/scheme-documents';
export const rates_url = 'https://www.veltrabank.example/deposits/interest-rates';
/** What a link to the app begins with. The phone builds name the same in `app.config.ts`. */
export const LINK_PREFIXES = [
  'plenvia://',
  'https://plenvia.veltrabank.example/',
  'https://link.plenvia.example/',
];
export const shareWithFriendsUrl = 'https://plenvia.veltrabank.example/app';

export * as appConstants from './constants';
