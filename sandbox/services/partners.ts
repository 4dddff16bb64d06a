import { Hono } from 'hono';
import { signedIn } from '../bank.ts';

/** The broking arm: its address for a signed-in customer, and the page that stands there. */
export const partners = new Hono().get('/ztr/:tag', c => {
  signedIn(c);
  return c.json({ redirectUrl: new URL(`/partner/${c.req.param('tag')}`, c.req.url).href });
});

export const partnerPages = new Hono().get('/:name', c =>
  c.html(
    '<!doctype html><title>Veltra Securities</title><h1>Veltra Securities</h1><p>You are signed in.</p>',
  ),
);
