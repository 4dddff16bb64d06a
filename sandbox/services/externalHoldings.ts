import { Hono } from 'hono';
import type { Order } from '../records/orders.ts';
import { portfolioOfCaller } from '../records/portfolio.ts';

interface DeletionRequest {
  filterArray: { instrumentId: number }[];
  brokerType: string;
}

/** Deletes holdings that are held elsewhere. */
export const externalHoldings = new Hono().patch('/:accountId/deleteExternalHoldings', async c => {
  const portfolio = portfolioOfCaller(c);
  const { filterArray, brokerType } = await c.req.json<DeletionRequest>();
  const isSelected = ({ folio, fund }: Order) =>
    folio?.brokerType === brokerType && filterArray.some(({ instrumentId }) => instrumentId === fund.id);
  const updateTransactionCount = portfolio.orders.filter(isSelected).length;
  portfolio.orders = portfolio.orders.filter(order => !isSelected(order));
  return c.json({ updateTransactionCount });
});
