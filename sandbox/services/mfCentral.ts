import { createHash } from 'node:crypto';
import dayjs from 'dayjs';
import { Hono } from 'hono';
import { bank, bodyOf, nextId, requireCustomer, serviceState } from '../bank.ts';
import { OTP } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { refuse } from '../refusal.ts';
import { workbook } from '../workbook.ts';
import { gainsOf } from './reporting/reports.ts';

const WRONG_CODE = 1423;
const PREPARATION_TIME = 40_000;

/** A capital-gains statement that a customer has asked for. */
interface Statement {
  clientRefNo: string;
  /** The year in which its financial year starts. */
  year: number;
  /** When it was confirmed with a code. */
  confirmedAt?: number;
  pollCount: number;
  /** For statements from the history. */
  outcome?: { status?: string; signedUrl?: string | null };
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const currentYear = () => new Date().getFullYear() - (new Date().getMonth() < 3 ? 1 : 0);

/** The history of twelve statements. The first was just created, the second has no sales, and the third has failed. */
const seededStatements = ({ id }: Customer): Statement[] =>
  Array.from({ length: 12 }, (_, index) => ({
    clientRefNo: `MFC${id}-${index}`,
    year: currentYear() - (index % 3),
    confirmedAt: Date.now() - (index ? index * 17 * DAY : MINUTE),
    pollCount: 0,
    outcome:
      [undefined, { status: 'NO_DATA' }, { status: 'TECHNICAL_ERROR' }][index] ?? ready(`MFC${id}-${index}`),
  }));

const statementsOf = (customer: Customer) =>
  serviceState('mfCentral', customer.id, () => (customer.key === 'FULL' ? seededStatements(customer) : []));

const ready = (reference: string) => ({
  status: 'DOWNLOAD_READY',
  signedUrl: `https://statements.mfcentral.example/${reference}`,
});

/**
 * The current year's statement is ready on the second poll, last year's after 40 seconds. In earlier years nothing was
 * sold.
 */
function outcomeOf({ clientRefNo, year, confirmedAt = 0, pollCount, outcome }: Statement) {
  if (outcome) return outcome;
  const yearsAgo = currentYear() - year;
  if (yearsAgo > 1) return { status: 'NO_DATA' };
  const isReady = yearsAgo ? Date.now() - confirmedAt >= PREPARATION_TIME : pollCount > 1;
  return isReady ? ready(clientRefNo) : { status: 'OTP_VERIFIED', signedUrl: null };
}

const periodOf = (year: number) => ({
  fromDate: `${year}-04-01`,
  toDate: [`${year + 1}-03-31`, dayjs().format('YYYY-MM-DD')].sort()[0],
});

interface Investor {
  mobileNumber: string;
  pan: string;
}

function checkInvestor({ phone, pan }: Customer, investor: Investor) {
  const digest = createHash('sha256').update(pan).digest('hex');
  if (investor.pan !== digest || investor.mobileNumber !== phone)
    refuse(412, 'MF Central doesn’t know this investor.');
}

/** The fund houses' shared service for investors, which is called through the bank. */
export const mfCentral = new Hono()
  .post('/generate-capital-gains-report', async c => {
    const customer = requireCustomer(c);
    const { financialYearStart, ...investor } = await bodyOf<Investor & { financialYearStart: number }>(c);
    checkInvestor(customer, investor);
    const clientRefNo = `MFC${nextId()}`;
    statementsOf(customer).unshift({ clientRefNo, year: financialYearStart, pollCount: 0 });
    return c.json({ status: 'OTP_GENERATED', clientRefNumber: clientRefNo });
  })
  .post('/verify-otp', async c => {
    const customer = requireCustomer(c);
    const { otp, clientRefNumber, ...investor } = await bodyOf<
      Investor & { otp: string; clientRefNumber: string }
    >(c);
    checkInvestor(customer, investor);
    // A code only confirms the latest request.
    const [statement] = statementsOf(customer);
    if (statement?.clientRefNo !== clientRefNumber) refuse(412, 'Please ask for the statement again.');
    if (otp !== OTP) refuse(481, 'Invalid OTP', { systemcode: WRONG_CODE });
    statement.confirmedAt = Date.now();
    return c.json({ success: true });
  })
  .post('/fetch-capital-gains-report', async c => {
    const { clientRefNumber } = await bodyOf<{ clientRefNumber: string }>(c);
    const statement = statementsOf(requireCustomer(c)).find(
      ({ clientRefNo }) => clientRefNo === clientRefNumber,
    );
    if (!statement?.confirmedAt) refuse(412, 'Please ask for the statement again.');
    statement.pollCount += 1;
    return c.json(outcomeOf(statement));
  })
  .get('/history/cgs', c =>
    c.json({
      reportRequests: statementsOf(requireCustomer(c))
        .filter(({ confirmedAt }) => confirmedAt)
        .map(({ clientRefNo, year, confirmedAt = 0, outcome }) => ({
          ...periodOf(year),
          generationTime: new Date(confirmedAt).toISOString(),
          currentFinancialYear: year === currentYear(),
          clientRefNo,
          status: outcome?.status ?? 'OTP_VERIFIED',
        })),
    }),
  );

/** The files of the statements. Anybody with the link can open them. */
export const mfCentralStatements = new Hono().get('/:reference', c => {
  const reference = c.req.param('reference');
  for (const customer of bank.customers) {
    const statement = statementsOf(customer).find(({ clientRefNo }) => clientRefNo === reference);
    if (!statement) continue;
    const { fromDate, toDate } = periodOf(statement.year);
    return c.body(workbook(gainsOf(customer, fromDate, toDate)), 200, {
      'content-type': 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
      'content-disposition': `attachment; filename="Capital gains ${fromDate}.xlsx"`,
    });
  }
  return c.notFound();
});
