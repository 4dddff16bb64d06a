import type { Context } from 'hono';
import { customerOf } from '../../bank.ts';
import type { Customer } from '../../customers.ts';
import { refuse } from '../../refusal.ts';

/** Whose token a call of the passbook or the consent package carries. */
export const caller = (c: Context): Customer =>
  customerOf(c.req.header('x-auth-kelvane')?.replace('Bearer ', '')) ?? refuse(401, 'UnAuthorized');
