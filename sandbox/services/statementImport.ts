import { Hono } from 'hono';
import { owner } from '../bank.ts';
import { portfolioOf } from '../records/portfolio.ts';

const NOT_INITIATED = 1;

/** Holdings that are brought over from elsewhere by a statement. */
export const statementImport = new Hono().get('/:userId/CASStatus', c =>
  c.json({
    status: NOT_INITIATED,
    isTransactionPresent: portfolioOf(owner(c, 'userId').id).orders.length > 0,
  }),
);
