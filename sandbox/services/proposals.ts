import { type Context, Hono } from 'hono';
import { requireCustomer } from '../bank.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { neededFor, proposalFor } from '../records/proposals.ts';

const number = (c: Context, name: string) => Number(c.req.query(name) ?? 0);

/** The proposals of the bank's analysts, which guests can see, too. */
export const proposals = new Hono()
  .get('/doRebalancing', c =>
    c.json({
      result: neededFor(number(c, 'riskProfileId'), number(c, 'tenureMonths'), number(c, 'goalTargetAmount')),
    }),
  )
  .get('/modelPortfolioFromRiskProfile', c => {
    const orders = c.req.query('accountId') ? portfolioOf(requireCustomer(c).id).orders : [];
    const amounts = { sip: number(c, 'sipAmount'), lumpsum: number(c, 'lumpsumAmount') };
    return c.json(proposalFor(number(c, 'riskProfileId'), amounts, orders));
  });
