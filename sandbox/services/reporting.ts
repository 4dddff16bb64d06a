import { Hono } from 'hono';
import { bodyOf, requireOwner } from '../bank.ts';
import { branchesIn } from '../data/branches.ts';
import { dematStatementOf } from '../records/demat.ts';
import { portfolioOfCaller } from '../records/portfolio.ts';
import { dashboard } from './reporting/dashboard.ts';
import { holdings } from './reporting/holdings.ts';
import { plans } from './reporting/plans.ts';
import { reports } from './reporting/reports.ts';
import { schemes } from './reporting/schemes.ts';
import { transactions } from './reporting/transactions.ts';

/** Everything about customers' holdings, orders and plans. */
export const reporting = new Hono()
  .route('/AccountAnalytics', dashboard)
  .route('/AccountAnalytics', holdings)
  .route('/AccountAnalytics', transactions)
  .route('/AccountAnalytics', plans)
  .route('/AccountAnalytics', reports)
  .get('/HoldingsReporting/:accountId/viewHoldingStatement', c =>
    c.json({ data: portfolioOfCaller(c).securities ?? [] }),
  )
  .post('/BankBranchReporting/fetchStateBankBranchAggregatedByCity', async c =>
    c.json(branchesIn((await bodyOf<{ state: string }>(c)).state)),
  )
  .get('/HoldingsReporting/:accountId/viewDematHoldingStatement', c =>
    c.json(dematStatementOf(requireOwner(c, 'accountId'), c.req.query('isForceRefresh') === 'true')),
  )
  .route('/InstrumentsReporting', schemes);
