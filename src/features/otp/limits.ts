/** The HTTP status of a refusal to send another code. */
export const STATUS_CODE = { LIMIT_EXCEEDED_ON_DEPOSITS_OTP_CREATION: 465 } as const;

/** The `systemcode` with which the bank ends a confirmation. */
export const SYSTEM_CODE = {
  LIMIT_EXCEEDED_OF_OTP_CREATION_IN_RD_FD_VERIFY: 1578,
  VERIFY_OTP_LIMIT_EXCEEDED: 1406,
} as const;
