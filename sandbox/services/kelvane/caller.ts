import type { Context } from 'hono';
import { bank } from '../../bank.ts';
import type { Customer } from '../../customers.ts';
import { refuse } from '../../refusal.ts';

/** Whose token a call of the passbook or the consent package carries. */
export function caller(c: Context): Customer {
  const token = c.req.header('x-auth-kelvane')?.replace('Bearer ', '') ?? '';
  const session = bank.sessions.get(token);
  return bank.customers.find(({ id }) => id === session?.customerId) ?? refuse(401, 'UnAuthorized');
}
