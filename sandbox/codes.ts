import {
  ADVISORY_CUSTOMER_NOT_ALLOWED_TO_TRANSACT,
  ERROR_EUIN_MAPPING_FOR_THE_RM_REFERRAL_CODE_CAPTURED,
  GENDER_TYPE,
  SAME_DAY_SIP_ERROR_CODE,
} from '../src/core/bankConfig.ts';

/** The bank's own code tables, as the app receives them in the global options. */
export const APPUSERSTATUS = {
  NTBUser: 2,
  registrationInitiated: 3,
  advisoryUser: 5,
  KERVOVerified: 7,
  mpinSet: 8,
  bankAccountIsReady: 9,
  FATCAReady: 10,
  nomineeCompleted: 11,
  investmentAccountReady: 12,
  userRegistered: 13,
  nomineeStep: 26,
};

export const KYCSTATUS = {
  pending: 1,
  registered: 2,
  done: 3,
  failed: 4,
  inProgress: 5,
  incomplete: 6,
  hold: 7,
  expired: 8,
  modified: 9,
};

export const FATCA_DONE = 3;

/** The status of a statement's import. */
export const IMPORT_STATUS = { notInitiated: 1, triggered: 2, received: 3, processing: 4, processed: 5 };

/** The codes in an order. */
export const ORDER_CODES = {
  MODEOFTRANSACTION: { buy: 1, sell: 2, switch: 3 },
  TRANSACTIONSUBTYPE: { normal: 1, systematic: 2 },
  BSEPURCHASETYPE: { fresh: 1, additional: 2 },
  SYSTEMATICMETHODFREQUENCY: { monthly: 4 },
  TRANSACTIONSTATUS: { processing: 1, inProgress: 10 },
};

/** The `transactionTypeId` of a sale and of a switch. That of a purchase is a code of BSEPURCHASETYPE. */
export const SELL_PART = 3;
export const SELL_ALL = 4;
export const SWITCH = 11;

/** The `systemcode` for each reason to refuse an order. */
export const ORDER_REFUSED = {
  inCart: 1538,
  tooLate: SAME_DAY_SIP_ERROR_CODE,
  advisory: ADVISORY_CUSTOMER_NOT_ALLOWED_TO_TRANSACT,
  employee: ERROR_EUIN_MAPPING_FOR_THE_RM_REFERRAL_CODE_CAPTURED,
};

export const GENDER = { male: GENDER_TYPE.MALE, female: GENDER_TYPE.FEMALE };

/** One MPIN and one OTP for every customer. */
export const MPIN = '1357';
export const OTP = '123456';
