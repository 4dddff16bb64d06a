import type { Context } from 'hono';

/** Where the logo of a bank or company lies; phones find it too. */
export const logoUrl = (c: Context, name: string) =>
  `${new URL(c.req.url).origin}/pages/www.veltrabank.example/logos/${name}.png`;
