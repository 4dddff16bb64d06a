import dayjs from 'dayjs';
import { Hono } from 'hono';
import { bodyOf, nextId, requireOwner, serviceState } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { IMPORT_STATUS, OTP } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { heldOutside, importStatementFunds } from '../records/outside.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';

/** The maximum number of codes within an hour. */
const MAX_CODES = 5;
/** The status on each poll after the code has been confirmed. */
const IMPORT_STEPS = [IMPORT_STATUS.triggered, IMPORT_STATUS.processing, IMPORT_STATUS.processed];

interface Import {
  status: number;
  /** The next statuses. */
  nextStatuses: number[];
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
      nextStatuses: [],
      codesSent: 0,
      lastSuccessfulFetchDate: hasImported ? dayjs().subtract(12, 'day').toISOString() : undefined,
      isFresh: false,
    };
  });

/** Each poll moves an import one step further. At the last step, the holdings are there. */
function advanceImport(customer: Customer, statement: Import) {
  const next = statement.nextStatuses.shift();
  if (next === undefined) return;
  statement.status = next;
  if (next !== IMPORT_STATUS.processed) return;
  importStatementFunds(customer.id);
  Object.assign(statement, {
    codesSent: 0,
    lastSuccessfulFetchDate: dayjs().toISOString(),
    isFresh: true,
  });
}

/** Imports holdings from elsewhere by a statement. */
export const statementImport = new Hono()
  .get('/:userId/CASStatus', c => {
    const customer = requireOwner(c, 'userId');
    const statement = importOf(customer);
    if (dayjs().diff(statement.triggeredDate, 'hour') >= 1) statement.codesSent = 0;
    advanceImport(customer, statement);
    const { status, nextStatuses, codesSent, triggeredDate, lastSuccessfulFetchDate, isFresh } = statement;
    const holdingCount = heldOutside(customer.id).length;
    return c.json({
      status,
      isAllowed: nextStatuses.length === 0 && codesSent < MAX_CODES && !(isFresh && holdingCount > 0),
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
    const statement = importOf(customer);
    if (statement.codesSent >= MAX_CODES)
      refuse(465, 'You have asked for too many codes. Please try again later.');
    if (!isPhone && !customer.email) refuse(400, 'We have no e-mail address of yours.');
    statement.codesSent += 1;
    statement.triggeredDate = dayjs().toISOString();
    statement.casRequestId = `import-${nextId()}`;
    return c.json({ success: true, casRequestId: statement.casRequestId });
  })
  .post('/:userId/validateOtp', async c => {
    const statement = importOf(requireOwner(c, 'userId'));
    const { otp, casRequestId } = await bodyOf<{ otp: string; casRequestId: string }>(c);
    if (otp !== OTP || casRequestId !== statement.casRequestId) refuse(400, 'This code is wrong.');
    statement.casRequestId = undefined;
    statement.nextStatuses = [...IMPORT_STEPS];
    return c.json({ success: true });
  })
  .post('/:userId/placeRequest', c => {
    requireOwner(c, 'userId');
    return done(c);
  })
  .post('/:userId/uploadCAS', c => {
    importOf(requireOwner(c, 'userId')).nextStatuses = [...IMPORT_STEPS];
    return done(c);
  });

/** Statements that customers have forwarded to the bank by e-mail. */
export const forwardedStatements = new Hono().get('/:userId/processEmail', c => {
  importOf(requireOwner(c, 'userId')).nextStatuses = [...IMPORT_STEPS];
  return done(c);
});
