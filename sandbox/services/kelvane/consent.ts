/*
 * Lets customers consent to sharing their accounts at other banks, and links those accounts to
 * their passbook. generateConsentHandles issues handles tied to the caller's phone. After
 * approval, accounts arrive in one of two ways: approveAtAnumati links them directly, or the app
 * reports them to the onboard call. Both turn an account into a LinkSeed with toPassbook and pass
 * it to linkAccount. The handles are shared with the aggregator's code, and their isUsed flag
 * shows how far a consent has come.
 */
import { Hono } from 'hono';
import { webTokens } from '../../aggregator/aggregator.ts';
import { accountsAt, providerOf } from '../../aggregator/banks.ts';
import { consentHandles, holderOf } from '../../aggregator/holders.ts';
import { bank, bodyOf, nextId } from '../../bank.ts';
import type { LinkSeed } from '../../data/passbooks.ts';
import { linkAccount } from '../../records/passbook.ts';
import { seededRandom } from '../../records/seededRandom.ts';
import { caller } from './caller.ts';

interface HandleRequest {
  count: number;
  template: string;
  accountAgg: 'pellar' | 'anumati';
}

interface Onboarded {
  consentHandle: string;
  linkRefNumber: string;
  accType: string;
  maskedAccNumber: string;
  fiType: string;
  fipId: string;
}

/** The passbook's own names for the depositories. */
const PASSBOOK_FIPS: Record<string, string> = { CDSLFIP: 'CDSL', 'fip@nsdl': 'NSDL', 'fip@drelmo': 'CDSL' };

type Account = Pick<Onboarded, 'accType' | 'maskedAccNumber' | 'fiType' | 'fipId'>;

function toPassbook({ accType, maskedAccNumber, fiType, fipId }: Account): LinkSeed {
  // Anything that isn't a deposit becomes a demat account, and a deposit that isn't CURRENT counts
  // as savings.
  const type = fiType === 'DEPOSIT' ? (accType === 'CURRENT' ? 'CURRENT' : 'SAVINGS') : 'EQUITIES';
  // Accounts at different banks may end in the same digits. They still have their own balances and transactions.
  const draw = seededRandom(fipId + maskedAccNumber);
  // Makes twelve digits and adds the last four of the masked number, which customers recognise. A
  // draw of 0.5 and “XX1234” give 1500000000001234.
  const number = `${Math.floor((1 + draw()) * 1e11)}${maskedAccNumber.slice(-4)}`;
  const balance = 20_000 + Math.floor(draw() * 50_000);
  return {
    type,
    fipId: PASSBOOK_FIPS[fipId] ?? fipId,
    number,
    balance,
    pattern: 'household',
    fundLinks: fiType === 'ETF' ? 1 : 0,
  };
}

/** Customers of the second aggregator agree on its own page. It then informs the bank. */
export function approveAtAnumati(handleId: string) {
  const handle = consentHandles().get(handleId);
  const customer = bank.customers.find(({ phone }) => phone === handle?.mobile);
  const provider = providerOf('sbi-fip');
  // An unknown or used handle is ignored without an error, so a repeated approval links nothing
  // twice.
  if (!handle || handle.isUsed || !customer || !provider) return;
  handle.isUsed = true;
  // The aggregator spells the field FIType and its accounts are listed per provider, so both
  // fields are filled in for toPassbook.
  for (const { FIType, ...account } of accountsAt(provider))
    linkAccount(customer, toPassbook({ ...account, fiType: FIType, fipId: provider.fipId }));
}

/** The bank's side of the account-aggregator consent. */
export const consent = new Hono()
  .get('/v1/aaWebToken', c => {
    const token = `aa-${caller(c).id}-${nextId()}`;
    webTokens().add(token);
    return c.json({ token });
  })
  .post('/v2/generateConsentHandles', async c => {
    const { phone } = caller(c);
    const { count, template, accountAgg } = await bodyOf<HandleRequest>(c);
    const handles = Array.from({ length: count }, () => `HANDLE-${nextId()}`);
    // The phone number is what leads from a handle back to the customer in approveAtAnumati.
    for (const handle of handles) consentHandles().set(handle, { mobile: phone, template, isUsed: false });
    // The first handle stands for the whole request in the address, which is sent for “anumati”
    // only.
    const redirectURL = `https://consent.anumati.example/${handles[0]}`;
    return c.json({ payload: { consentHandles: handles, ...(accountAgg === 'anumati' && { redirectURL }) } });
  })
  .get('/v2/approved-accounts', c => c.json({ linkRefNumbers: holderOf(caller(c).phone).approved }))
  .put('/v1/account/data/onboard', async c => {
    const customer = caller(c);
    const { approved } = holderOf(customer.phone);
    for (const account of await bodyOf<Onboarded[]>(c)) {
      // The same report may arrive twice.
      const isGiven = consentHandles().get(account.consentHandle)?.isUsed;
      // Here the handle must be used already, the opposite of approveAtAnumati. A link that was
      // approved before is skipped.
      if (!isGiven || approved.includes(account.linkRefNumber)) continue;
      // Recorded within the loop, so a duplicate in the same report is caught too.
      approved.push(account.linkRefNumber);
      linkAccount(customer, toPassbook(account));
    }
    return c.json({});
  });
