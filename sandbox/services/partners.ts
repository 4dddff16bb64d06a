import { Hono } from 'hono';

/** The broking arm's address. Its pages are open to everyone, guests too. */
export const partners = new Hono().get('/ztr/:tag', c =>
  c.json({ redirectUrl: `https://www.veltrasecurities.example/${c.req.param('tag')}` }),
);
