import { Hono } from 'hono';
import { bank, serviceState } from '../../bank.ts';
import { passbookOf } from '../../records/passbook.ts';
import { caller } from './caller.ts';

const settings = () => bank.documents.passbook as { pollsToData: number; channelAssetMapping: string[] };

/** The status of a customer's consents, and which accounts can be linked. */
export const consentStatus = new Hono()
  .get('/v3/getConsentStatus', c => {
    const customer = caller(c);
    const { accounts, isWaiting = false } = passbookOf(customer);
    const isPending = accounts.length > 0 && accounts.every(({ status }) => status === 'PENDING');
    // Customers who already had data at the first poll don't have to wait.
    const waiting = serviceState('polls to data', customer.id, () => ({
      polls: accounts.length ? 0 : settings().pollsToData,
    }));
    const hasData = accounts.length > 0 && !isPending && waiting.polls === 0;
    if (accounts.length && waiting.polls) waiting.polls -= 1;
    return c.json({
      success: true,
      anyConsentApproved: isWaiting || (accounts.length > 0 && !isPending),
      dataAvailable: hasData,
      accountPending: isPending,
    });
  })
  .get('/v1/channel-asset-mapping', c =>
    c.json({ success: true, payload: { WEALTH: settings().channelAssetMapping } }),
  );
