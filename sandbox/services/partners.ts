import { Hono } from 'hono';
import { signedIn } from '../bank.ts';

/** The broking arm's address for a signed-in customer. */
export const partners = new Hono().get('/ztr/:tag', c => {
  signedIn(c);
  return c.json({ redirectUrl: `https://www.veltrasecurities.example/${c.req.param('tag')}` });
});
