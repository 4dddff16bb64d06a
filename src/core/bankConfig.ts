// The settings that only the bank knows. All values here are made up until the bank fills in its own. No release is
// built while a URL ends in ".example". A made-up code looks like a real one, so go through them all.
//
// The bank's test environment has its own back-end and account aggregator, so these are set for each build:
// EXPO_PUBLIC_API_URL: the URL of the back-end
// EXPO_PUBLIC_AGGREGATOR_URL: the URL of the aggregator, where customers link their accounts with other banks
// EXPO_PUBLIC_CIPHER_KEY, EXPO_PUBLIC_CIPHER_IV: the key and initialization vector for the fields that the back-end
// doesn't accept in plain text
// EXPO_PUBLIC_FIREBASE_PROJECT: the id of the project that holds the remote documents. Releases take it from the file
// that GOOGLE_SERVICES_FILE names; a test build without it reads them from the back-end's `/documents`, as with the
// sandbox bank
//
// `app.config.ts` and the sandbox bank import this file too, so it must not import anything.

// Links into the app, and mailboxes

/** The web hosts whose links open the app. Each has to name the app in its `/.well-known/` files. */
export const linkHosts = ['plenvia.veltrabank.example', 'link.plenvia.example'];
/** The link that customers share with friends. It leads to the app's page in the store. */
export const shareWithFriendsUrl = 'https://plenvia.veltrabank.example/app';
/** The support mailbox. Where a remark from the back-end mentions this address, it becomes a link. */
export const support_email_id = 'support@plenvia.example';
/** Customers forward their consolidated account statement (CAS) to this mailbox, which imports it. */
export const casMailboxAddress = 'cas@plenvia.example';

// The bank's pages

export const privacy_policy_url = 'https://www.veltrabank.example/privacy-policy';
export const secure_banking_tips_url = 'https://www.veltrabank.example/secure-banking-tips';
/** The terms of the app. */
export const plenvia_tnc_url = 'https://www.veltrabank.example/plenvia/terms';
/** The terms of orders for mutual funds. */
export const terms_n_condition_url = 'https://www.veltrabank.example/plenvia/mutual-funds-terms';
/** The terms of deposits. */
export const terms_n_condition_fd = 'https://www.veltrabank.example/plenvia/deposits-terms';
/** The notice on how the app uses the customer's data. */
export const plenvia_consent_url_ccms = 'https://www.veltrabank.example/consent/plenvia';
/** The notice on how the bank uses this data to offer its other products. */
export const other_products_consent_url_ccms = 'https://www.veltrabank.example/consent/other-products';
/** Where a new customer opens a savings account. */
export const saving_account_url = 'https://www.veltrabank.example/savings-account/open';
/** The form for it. */
export const ntb_account_form_url = 'https://www.veltrabank.example/savings-account/opening-form';
/** Where customers find a branch. */
export const find_branch_url = 'https://www.veltrabank.example/branches';
/** Where customers renew their KYC. */
export const UPDATE_KYC = 'https://www.veltrabank.example/kyc/update';
/** The paper form for nominees, a PDF. */
export const UPDATE_NOMINEE_FORM = 'https://www.veltrabank.example/forms/nomination.pdf';
/** The interest rates of deposits. */
export const rates_url = 'https://www.veltrabank.example/deposits/interest-rates';
/** The documents of all funds, for a fund whose own can't be found. */
export const sid_kim_url = 'https://www.veltrabank.example/invest/scheme-documents';

// The bank as a distributor of mutual funds

/**
 * Its registration number (ARN), the date of registration, and the last day on which it is valid. Customers read that
 * day in the app, so a new version has to be out before it.
 */
export const bank_arn = 'ARN-10482';
export const bank_arn_registered_on = '04-Aug-2008';
export const bank_arn_valid_till = '03-Aug-2029';
/** Its commission for each scheme, unless the remote configuration names a newer document. */
export const commission_structure_scheme_wise =
  'https://www.veltrabank.example/invest/scheme-wise-commission.pdf';
/** Its commission in general. */
export const commision_structure_personal_invest_mutual_funds =
  'https://www.veltrabank.example/invest/mutual-funds';
/** Where customers see their KYC status with three agencies: NDML, CAMS and CVL. */
export const commision_structure_ndml = 'https://kra.ndml.example/kyc-details';
export const commision_structure_camskra = 'https://kra.cams.example/kyc-details';
export const commision_structure_cvlkra = 'https://kra.cvl.example/kyc-details';

// Other organisations' pages

/** Where a PAN is linked with an Aadhaar number. */
export const pan_aadhar_link_url = 'https://www.incometax.example/link-aadhaar';
/** MF Central, where investors see and change the data that all fund houses have about them. */
export const mfCentralLink = 'https://www.mfcentral.example';
/** The registrar's page on which customers request their consolidated account statement. */
export const generate_cas_url = 'https://www.registrar.example/consolidated-account-statement';
/** Where customers open an account with the bank's broker. */
export const ztrRedirectOpenAccountUrl = 'https://www.veltrasecurities.example/open-account';
/** The broker's websites. The path of their page for opening a demat account is in the digital passbook. */
export const brokerSites = {
  production: 'https://www.veltrasecurities.example',
  test: 'https://test.veltrasecurities.example',
};
/** The terms of the account aggregator. */
export const aggregatorTermsUrl = 'https://www.pellar.example/terms-and-conditions';
/** Where customers revoke a consent that they gave through the aggregator. */
export const consentManagerUrls = {
  production: 'https://www.pellar.example/consents',
  test: 'https://test.pellar.example/consents',
};
/** The sites of Anumati, the aggregator for some other banks, that are trusted to report a customer's consent. */
export const anumatiOrigins = ['https://consent.anumati.example'];

// Names that the app and the bank's services share

/**
 * The version in the paths of three calls: confirming a cart, checking a PAN, and pausing, resuming or stopping a plan.
 */
export const ApiVersions = { V1: 'v1' };
/** Where the remote documents are stored: the app's settings, the maintenance window, the bank's messages. */
export const fireStoreConfigs = {
  appFirestoreConfigs: { collection: 'plenvia', documentId: 'appConfigs' },
  maintenance: { collection: 'plenvia', documentId: 'maintenance' },
  messages: { collection: 'plenvia', documentId: 'messages' },
};
/** The push topic for notifications to everybody who has the app. */
export const PV_FCM_TOPIC = 'plenvia';

// Codes in the back-end's answers. The sandbox bank sends them too. Codes in other files aren't made up.

/** The `systemcode` of a refusal when the bank has blocked the request. A remote document says why. */
export const PRM_ERROR_CODE = 1600;
/** The `systemcode` when a cart is refused because it is too late for a SIP to start today. */
export const SAME_DAY_SIP_ERROR_CODE = 1541;
/** The `systemcode` when a cart is refused because the customer has opted for the bank's advisory service. */
export const ADVISORY_CUSTOMER_NOT_ALLOWED_TO_TRANSACT = 1551;
/**
 * The `systemcode` when a cart is refused because the bank found no customer id with which to check for that service.
 */
export const CUSTOMER_ID_NOT_FOUND_TO_ADVISORY_CHECK = 1552;
/** The `systemcode` when a cart is refused because the employee who referred the customer has no valid EUIN. */
export const ERROR_EUIN_MAPPING_FOR_THE_RM_REFERRAL_CODE_CAPTURED = 1553;
/** The `validationMessage` of a SIP in the cart that the bank has moved to a later day. */
export const cutoff_time_exceeded = 'cutoff_time_exceeded';
/** The `status` with which an insurer rejects a customer. */
export const Falure_Status = 'FAILURE';
/** The `transactionTypeId` of the buying side of a switch. Lists of orders only show the selling side. */
export const switchInTranscationId = 12;
/** The `brokerType` of funds that were bought elsewhere. */
export const outsideBroker = 'EXTERNAL';
/** The `goalType` of the goals for women. */
export const womensGoalType = 11;
/** The `gender` in a customer's record. */
export const GENDER_TYPE = { MALE: 1, FEMALE: 2 };
/** The progress of the sign-up, from 0 to 1, for each `appUserStatus`. */
export const appUserStatusStages: Record<number, number> = {
  2: 0.1,
  3: 0.2,
  7: 0.4,
  8: 0.5,
  9: 0.6,
  10: 0.7,
  26: 0.75,
  11: 0.8,
  12: 0.9,
  13: 1,
};
/** The possible guardians of a nominee who is a minor, with the bank's ids: for mutual funds, and for deposits. */
export const minorRelation_MF = [
  { id: 1, name: 'Father' },
  { id: 2, name: 'Mother' },
  { id: 3, name: 'Court Appointed Legal Guardian' },
];
export const minorRelation_Deposits = minorRelation_MF;
