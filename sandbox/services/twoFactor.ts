import { Hono } from 'hono';
import { bodyOf, nextId, requireOwner, serviceState } from '../bank.ts';
import { OTP } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { refuse } from '../refusal.ts';

const ATTEMPTS = 3;
const ATTEMPTS_USED_UP = 1406;

interface Code {
  attempts: number;
  isVerified: boolean;
}

const codesOf = ({ id }: Customer) => serviceState('twoFactor', id, () => new Map<string, Code>());

/** Uses up the reference of a confirmed code: it is valid for one change. */
export function consumeReference(customer: Customer, reference = '') {
  const codes = codesOf(customer);
  if (!codes.get(reference)?.isVerified) refuse(412, 'Please confirm the change with an OTP.');
  codes.delete(reference);
}

/** The codes that confirm changes other than orders. */
export const twoFactor = new Hono()
  .post('/:userId/generateOTPFor2FA', async c => {
    const customer = requireOwner(c, 'userId');
    const { otpRefNumber = `confirm-${nextId()}` } = await bodyOf<{ otpRefNumber?: string }>(c);
    // The same reference is used for both channels.
    codesOf(customer).set(otpRefNumber, { attempts: ATTEMPTS, isVerified: false });
    return c.json({
      success: true,
      otpRef: {
        mobile: { mobileNumber: customer.phone, otpRefNo: otpRefNumber },
        email: customer.email ? { emailId: customer.email, otpRefNo: otpRefNumber } : {},
      },
    });
  })
  .post('/:userId/verifyOTPFor2FA', async c => {
    const customer = requireOwner(c, 'userId');
    const { txnOTP, otpRefNumber } = await bodyOf<{ txnOTP: string; otpRefNumber: string }>(c);
    const code = codesOf(customer).get(otpRefNumber) ?? refuse(412, 'Please ask for a new OTP.');
    if (txnOTP !== OTP || code.attempts === 0) {
      code.attempts = Math.max(0, code.attempts - 1);
      refuse(412, 'Please enter valid OTP', {
        OTPVerificationCount: code.attempts,
        systemcode: code.attempts === 0 ? ATTEMPTS_USED_UP : undefined,
      });
    }
    code.isVerified = true;
    return c.json({ otpRefNumber });
  });
