import dayjs from 'dayjs';
import { Hono } from 'hono';
import { bodyOf, nextId, requireOwner, serviceState } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { IMPORT_STATUS, OTP } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { heldOutside, importStatementFunds } from '../records/outside.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';

/** The maximum number of codes for one import. */
const CODES = 5;
/** The status on each poll after the code has been confirmed. */
const IMPORT_STEPS = [IMPORT_STATUS.triggered, IMPORT_STATUS.processing, IMPORT_STATUS.processed];

interface Import {
  status: number;
  /** The next statuses. */
  ahead: number[];
  codesSent: number;
  casRequestId?: string;
  triggeredDate?: string;
  lastSuccessfulFetchDate?: string;
  /** The import has only just ended, so there can't be anything new. */
  isFresh: boolean;
}

const importOf = ({ id }: Customer) =>
  serviceState('statementImport', id, (): Import => {
    const hasImported = heldOutside(id).length > 0;
    return {
      status: hasImported ? IMPORT_STATUS.processed : IMPORT_STATUS.notInitiated,
      ahead: [],
      codesSent: 0,
      lastSuccessfulFetchDate: hasImported ? dayjs().subtract(12, 'day').toISOString() : undefined,
      isFresh: false,
    };
  });

/** Each poll moves an import one step further. At the last step, the holdings are there. */
function advanceImport(customer: Customer, own: Import) {
  const next = own.ahead.shift();
  if (next === undefined) return;
  own.status = next;
  if (next !== IMPORT_STATUS.processed) return;
  importStatementFunds(customer.id);
  Object.assign(own, {
    codesSent: 0,
    lastSuccessfulFetchDate: dayjs().toISOString(),
    isFresh: true,
  });
}

/** Imports holdings from elsewhere by a statement. */
export const statementImport = new Hono()
  .get('/:userId/CASStatus', c => {
    const customer = requireOwner(c, 'userId');
    const own = importOf(customer);
    advanceImport(customer, own);
    const { status, ahead, codesSent, triggeredDate, lastSuccessfulFetchDate, isFresh } = own;
    const holdingCount = heldOutside(customer.id).length;
    return c.json({
      status,
      isAllowed: ahead.length === 0 && codesSent < CODES && !(isFresh && holdingCount > 0),
      mfOtpAttempts: codesSent,
      triggeredDate,
      holdingCount,
      lastSuccessfulFetchDate,
      isTransactionPresent: portfolioOf(customer.id).orders.length > 0,
    });
  })
  .post('/:userId/generateOtp', async c => {
    const customer = requireOwner(c, 'userId');
    const { isPhone } = await bodyOf<{ isPhone: boolean }>(c);
    const own = importOf(customer);
    if (own.codesSent >= CODES) refuse(465, 'You have asked for too many codes. Please try again later.');
    if (!isPhone && !customer.email) refuse(400, 'We have no e-mail address of yours.');
    own.codesSent += 1;
    own.triggeredDate = dayjs().toISOString();
    own.casRequestId = `import-${nextId()}`;
    return c.json({ success: true, casRequestId: own.casRequestId });
  })
  .post('/:userId/validateOtp', async c => {
    const own = importOf(requireOwner(c, 'userId'));
    const { otp, casRequestId } = await bodyOf<{ otp: string; casRequestId: string }>(c);
    if (otp !== OTP || casRequestId !== own.casRequestId) refuse(400, 'This code is wrong.');
    own.casRequestId = undefined;
    own.ahead = [...IMPORT_STEPS];
    return c.json({ success: true });
  })
  .post('/:userId/placeRequest', c => {
    requireOwner(c, 'userId');
    return done(c);
  })
  .post('/:userId/uploadCAS', c => {
    importOf(requireOwner(c, 'userId')).ahead = [...IMPORT_STEPS];
    return done(c);
  });

/** Statements that customers have forwarded to the bank by e-mail. */
export const forwardedStatements = new Hono().get('/:userId/processEmail', c => {
  importOf(requireOwner(c, 'userId')).ahead = [...IMPORT_STEPS];
  return done(c);
});
