import type { Context } from 'hono';

/** The URL of a bank's or company's logo. It has the host of the call, so that it works on phones, too. */
export const logoUrl = (c: Context, name: string) =>
  `${new URL(c.req.url).origin}/pages/www.veltrabank.example/logos/${name}.png`;
