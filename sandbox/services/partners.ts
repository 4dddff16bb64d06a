import { Hono } from 'hono';

/** The URLs of the broking arm's pages. Guests can open them, too. */
export const partners = new Hono().get('/ztr/:tag', c =>
  c.json({ redirectUrl: `https://www.veltrasecurities.example/${c.req.param('tag')}` }),
);
