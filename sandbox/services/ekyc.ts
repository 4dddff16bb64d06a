import { Hono } from 'hono';
import { requireCustomer, requireOwner } from '../bank.ts';
import { APPUSERSTATUS, KYCSTATUS } from '../codes.ts';
import { kycForm } from '../pages.ts';

/** The customers' mutual-fund KYC. */
export const ekyc = new Hono()
  .get('/checkEkycStatus', c => {
    const customer = requireCustomer(c);
    const { done, registered, modified } = KYCSTATUS;
    // With a valid KYC, the account is complete.
    const isReady = customer.status === APPUSERSTATUS.investmentAccountReady;
    if (isReady && [done, registered, modified].includes(customer.kycStatus)) {
      customer.status = APPUSERSTATUS.userRegistered;
    }
    return c.json({ value: customer.kycStatus });
  })
  .get('/verifyPan', c => c.json({ data: kycForm(requireCustomer(c)) }))
  .post('/:userId/kycCompleted', c => {
    const customer = requireOwner(c, 'userId');
    customer.isKYCDone = customer.kycStatus === KYCSTATUS.done;
    return c.json({ count: customer.isKYCDone ? 1 : 0 });
  });
