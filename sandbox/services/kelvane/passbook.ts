import { Hono } from 'hono';
import { dashboard } from './dashboard.ts';
import { equities } from './equities.ts';
import { notices } from './notices.ts';
import { transactions } from './transactions.ts';

/** What the passbook shows: accounts, transactions, shares, notices. */
export const passbook = new Hono()
  .route('/', dashboard)
  .route('/', transactions)
  .route('/', equities)
  .route('/', notices);
