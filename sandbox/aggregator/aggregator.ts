import { Hono } from 'hono';
import { serviceState } from '../bank.ts';
import { refuse } from '../refusal.ts';
import { traffic } from '../traffic.ts';
import { issueCookies } from './connection.ts';

/** The tokens with which customers of the bank can open a session. */
export const webTokens = () => serviceState<Set<string>>('aaWebTokens', 'all', () => new Set());

/** The account aggregator's HTTP part. It sets the cookies that its socket requires. */
export const aggregator = new Hono().use(traffic).post('/', c => {
  const token = c.req.header('authorization')?.replace('Bearer ', '') ?? '';
  if (!webTokens().has(token)) refuse(401, 'No session');
  const cookies = issueCookies();
  for (const cookie of cookies) c.header('set-cookie', cookie, { append: true });
  // Repeats the cookies in a header that a page can read.
  c.header('x-set-cookie', cookies.join(', '));
  return c.json({});
});
