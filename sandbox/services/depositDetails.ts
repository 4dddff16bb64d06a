import { type Context, Hono } from 'hono';
import { bodyOf, requireOwner } from '../bank.ts';
import { done } from '../briefReplies.ts';
import type { Customer } from '../customers.ts';
import {
  closeDeposit,
  type Deposit,
  maturityAmountOf,
  nextPaymentOf,
  withdrawalOf,
} from '../records/deposits.ts';
import { portfolioOf, portfolioOfCaller } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';
import { codeFor, consumeCodes } from './orderOtp.ts';

const TOO_MANY_CODES = 1578;

const PAYOUTS: Record<string, string> = { MIP: 'MONTHLY', QIP: 'QUARTERLY' };

/** The deposit in the call's path, which must be the caller's own. */
function requestedDeposit(c: Context) {
  const customer = requireOwner(c, 'accountId');
  const deposit = portfolioOf(customer.id).deposits.find(({ id }) => id === Number(c.req.param('depositId')));
  return { customer, deposit: deposit ?? refuse(400, 'This deposit has been closed.') };
}

/** The phone number and the e-mail address to which a code can be sent. */
function codeContacts(customer: Customer, deposit: Deposit) {
  const { withdrawal } = deposit;
  const txnRefNo = codeFor(customer, [deposit.id]);
  const hasMobile = withdrawal !== 'by e-mail only' && withdrawal !== 'no contact';
  return {
    mobile: hasMobile ? { mobileNumber: customer.phone, txnRefNo } : {},
    email: customer.email && withdrawal !== 'no contact' ? { emailId: customer.email, txnRefNo } : {},
  };
}

function verify(c: Context) {
  const { customer, deposit } = requestedDeposit(c);
  if (deposit.isLocked || deposit.isJoint) refuse(400, 'Please visit your branch to close this deposit.');
  if (deposit.withdrawal === 'too many codes') {
    refuse(412, 'You have asked for too many OTPs.', { systemcode: TOO_MANY_CODES });
  }
  const { amount, penalty, rate, interest } = withdrawalOf(deposit);
  const account = portfolioOf(customer.id).account.bankAccountNo;
  const { name } = customer;
  return c.json({
    success: true,
    data: {
      txnRef: codeContacts(customer, deposit),
      deposit2FAEnabled: deposit.withdrawal !== 'without a code',
      review:
        deposit.code === 'RD_C'
          ? {
              amtCredited: amount,
              amtPenalty: penalty,
              accountNumber: account,
              name,
              rateInterest: rate,
              interestAmount: interest,
            }
          : {
              totRedeemAmt: amount,
              penalty,
              codAcctNoBenef: account,
              name,
              fdInterestRate: rate,
              totInterest: interest,
            },
      confirmation: { totRedeemAmt: amount, codAcctNoBenef: account },
      ...(deposit.withdrawal === 'refused' && { error: { message: 'This deposit is pledged.' } }),
    },
  });
}

async function liquidate(c: Context) {
  const { customer, deposit } = requestedDeposit(c);
  const { txnReferenceNumber } = await bodyOf<{ txnReferenceNumber?: string }>(c);
  const isConfirmed = txnReferenceNumber && consumeCodes(customer, [deposit.id]);
  if (deposit.withdrawal !== 'without a code' && !isConfirmed) {
    return c.json({ error: { message: 'Please confirm the withdrawal with an OTP.' } });
  }
  closeDeposit(portfolioOf(customer.id), deposit);
  return done(c);
}

/** The details of all deposits, and the steps to break one. */
export const depositDetails = new Hono()
  .get('/:accountId/fetchDepositDetails', c =>
    c.json(
      portfolioOfCaller(c).deposits.map(deposit => ({
        serviceProviderAccountId: String(deposit.id),
        mode: deposit.isJoint ? 'EITHER OR SURVIVOR' : 'SINGLE',
        maturityInstruction: deposit.instruction,
        maturityAmount: maturityAmountOf(deposit),
        interestPayoutFrequency: PAYOUTS[deposit.payout ?? ''] ?? 'MATURITY',
        installmentDate: nextPaymentOf(deposit),
      })),
    ),
  )
  .get('/:accountId/:depositId/fetchDepositNominee', c =>
    c.json({ name: requestedDeposit(c).deposit.nominee }),
  )
  .post('/:accountId/:depositId/verifyFixedDepositLiquidation', verify)
  .post('/:accountId/:depositId/verifyRecurringDepositLiquidation', verify)
  .post('/:accountId/:depositId/liquidateTd', liquidate)
  .post('/:accountId/:depositId/liquidateRd', liquidate);
