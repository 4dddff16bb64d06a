import { Hono } from 'hono';
import { remembered } from '../bank.ts';
import { refuse } from '../refusal.ts';
import { traffic } from '../traffic.ts';
import { giveCookies } from './connection.ts';

/** The tokens with which the bank's customers may open a session. */
export const webTokens = () => remembered<Set<string>>('aaWebTokens', 'all', () => new Set());

/** The account aggregator's web front: it gives out the cookies that its socket asks for. */
export const aggregator = new Hono().use(traffic).post('/', c => {
  const token = c.req.header('authorization')?.replace('Bearer ', '') ?? '';
  if (!webTokens().has(token)) refuse(401, 'No session');
  const cookies = giveCookies();
  for (const cookie of cookies) c.header('set-cookie', cookie, { append: true });
  // A page can't read the cookies that it's given.
  c.header('x-set-cookie', cookies.join(', '));
  return c.json({});
});
