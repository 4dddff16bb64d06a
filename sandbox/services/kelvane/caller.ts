import type { Context } from 'hono';
import { customerOf } from '../../bank.ts';
import type { Customer } from '../../customers.ts';
import { refuse } from '../../refusal.ts';

/** The customer whose token a call of the two packages has. */
export const caller = (c: Context): Customer =>
  customerOf(c.req.header('x-auth-kelvane')?.replace('Bearer ', '')) ?? refuse(401, 'UnAuthorized');
