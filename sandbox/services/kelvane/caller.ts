import type { Context } from 'hono';
import { customerOf } from '../../bank.ts';
import type { Customer } from '../../customers.ts';
import { refuse } from '../../refusal.ts';

/** The customer to whom the token of a call belongs, for calls from the two packages. */
export const caller = (c: Context): Customer =>
  customerOf(c.req.header('x-auth-kelvane')?.replace('Bearer ', '')) ?? refuse(401, 'UnAuthorized');
