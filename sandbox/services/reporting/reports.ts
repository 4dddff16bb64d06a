import { type Context, Hono } from 'hono';
import { requireOwner } from '../../bank.ts';
import { done } from '../../briefReplies.ts';
import type { Customer } from '../../customers.ts';
import { sum, twoDecimals } from '../../records/figures.ts';
import { holdingsOf } from '../../records/holdings.ts';
import { isSell, isSuccessful, type Order } from '../../records/orders.ts';
import { portfolioOf } from '../../records/portfolio.ts';
import { refuse } from '../../refusal.ts';
import { workbook } from '../../workbook.ts';

/** The gain of a sale, compared with the cost of its units. */
function gainOf(sale: Order, orders: Order[]) {
  const before = orders.filter(
    order =>
      order !== sale &&
      order.fund.id === sale.fund.id &&
      order.folio?.id === sale.folio?.id &&
      order.placedAt <= sale.placedAt,
  );
  const costOf = (some: Order[]) => sum(holdingsOf(some).map(({ invested }) => invested));
  return twoDecimals((sale.amount ?? 0) - (costOf(before) - costOf([...before, sale])));
}

/** The completed orders of a period. */
function ordersOf({ id }: Customer, fromDate = '', toDate = '9999') {
  const { orders } = portfolioOf(id);
  const isWithin = ({ placedAt }: Order) =>
    fromDate <= placedAt.slice(0, 10) && placedAt.slice(0, 10) <= toDate;
  return { orders, wanted: orders.filter(order => isSuccessful(order) && isWithin(order)) };
}

const rowOf = ({ placedAt, fund, folio, units, price, amount }: Order) => [
  placedAt.slice(0, 10),
  fund.fullName,
  folio?.number,
  units,
  price,
  amount,
];

const TITLES = ['Date', 'Scheme', 'Folio', 'Units', 'NAV', 'Amount'];

/** A customer's sales in a period, with their gains. */
export function gainsOf(customer: Customer, fromDate?: string, toDate?: string) {
  const { orders, wanted } = ordersOf(customer, fromDate, toDate);
  const sales = wanted.filter(isSell).map(sale => [...rowOf(sale), gainOf(sale, orders)]);
  return [[...TITLES, 'Gain'], ...sales];
}

/** No e-mail is really sent. */
function deliver(c: Context, rows: Parameters<typeof workbook>[0]) {
  const delivery = c.req.param('delivery');
  if (delivery === 'email') return done(c);
  if (delivery !== 'xlsx') return refuse(400, 'Reports come by e-mail or as a spreadsheet.');
  const type = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';
  return c.body(workbook(rows), 200, { 'content-type': type });
}

function reportParams(c: Context) {
  const { fromDate = '', toDate = '' } = c.req.query();
  if (fromDate > toDate) refuse(400, 'This period ends before it begins.');
  return [requireOwner(c, 'accountId'), fromDate, toDate] as const;
}

/** Reports on a customer's funds. */
export const reports = new Hono()
  .get('/:accountId/exportTransactions/:delivery', c =>
    deliver(c, [TITLES, ...ordersOf(...reportParams(c)).wanted.map(rowOf)]),
  )
  .get('/:accountId/exportGains/:delivery', c => deliver(c, gainsOf(...reportParams(c))));
