import { Hono } from 'hono';
import { owner, signedIn } from '../bank.ts';
import { KYCSTATUS } from '../codes.ts';

/** The customers' mutual-fund KYC. */
export const ekyc = new Hono()
  .get('/checkEkycStatus', c => c.json({ value: signedIn(c).kycStatus }))
  .get('/verifyPan', c => {
    const { name, pan } = signedIn(c);
    return c.json({
      data: `<!doctype html><title>KYC</title><h1>KYC of ${name}</h1><p>PAN ending in ${pan.slice(-4)}</p>`,
    });
  })
  .post('/:userId/kycCompleted', c =>
    c.json({ count: owner(c, 'userId').kycStatus === KYCSTATUS.done ? 1 : 0 }),
  );
