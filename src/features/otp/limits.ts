import { RefusedError } from '#/core/errors';

/** The HTTP status of a refusal to send another code. */
export const STATUS_CODE = { LIMIT_EXCEEDED_ON_DEPOSITS_OTP_CREATION: 465 } as const;

/** The `systemcode` with which the bank ends a confirmation. */
export const SYSTEM_CODE = {
  LIMIT_EXCEEDED_OF_OTP_CREATION_IN_RD_FD_VERIFY: 1578,
  VERIFY_OTP_LIMIT_EXCEEDED: 1406,
} as const;

/** The error for a wrong code, where the bank doesn't count the attempts itself. */
export const wrongCode = (attemptsLeft: number) =>
  new RefusedError('', {
    statusCode: 400,
    extra: {
      OTPVerificationCount: attemptsLeft,
      systemcode: attemptsLeft === 0 ? SYSTEM_CODE.VERIFY_OTP_LIMIT_EXCEEDED : undefined,
    },
  });
