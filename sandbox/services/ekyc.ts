import { Hono } from 'hono';
import { owner, signedIn } from '../bank.ts';
import { KYCSTATUS } from '../codes.ts';
import { kycForm } from '../pages.ts';

/** The customers' mutual-fund KYC. */
export const ekyc = new Hono()
  .get('/checkEkycStatus', c => c.json({ value: signedIn(c).kycStatus }))
  .get('/verifyPan', c => c.json({ data: kycForm(signedIn(c)) }))
  .post('/:userId/kycCompleted', c => {
    const customer = owner(c, 'userId');
    customer.isKYCDone = customer.kycStatus === KYCSTATUS.done;
    return c.json({ count: customer.isKYCDone ? 1 : 0 });
  });
