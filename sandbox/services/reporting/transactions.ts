import { Hono } from 'hono';
import type { ServiceProviderFilter, TransactionRecord } from '#/bank/portfolio/types';
import { ORDER_CODES } from '../../codes.ts';
import { jsonParam, listReply } from '../../listQuery.ts';
import { dayIn, dayText, openDayUntil } from '../../records/daysInIndia.ts';
import { isBuy, isPending, isSell, isSuccessful, ORDER_TYPE, type Order } from '../../records/orders.ts';
import { portfolioOfCaller } from '../../records/portfolio.ts';
import { MUTUAL_FUNDS } from '../../records/positions.ts';

const { normal, systematic } = ORDER_CODES.TRANSACTIONSUBTYPE;

const STATUS_LABELS: Record<Order['status'], string> = {
  1: 'Order Initiated',
  2: 'Sent to AMC',
  3: 'Success',
  4: 'Rejected',
  5: 'Rejected by AMC',
  6: 'Cancelled by User',
  7: 'Cancelled by Relationship Manager',
  8: 'Payment Failed',
  9: 'Failed',
  10: 'In Progress',
};

const TYPE_NAMES: Record<Order['type'], string> = {
  [ORDER_TYPE.purchase]: 'Purchase',
  [ORDER_TYPE.additionalPurchase]: 'Additional Purchase',
  [ORDER_TYPE.redemption]: 'Redemption',
  [ORDER_TYPE.bonus]: 'Bonus',
  [ORDER_TYPE.payout]: 'IDCW Payout',
  [ORDER_TYPE.reinvestment]: 'IDCW Reinvestment',
  [ORDER_TYPE.switchOut]: 'Switch Out',
  [ORDER_TYPE.switchIn]: 'Switch In',
};

const sideOf = (order: Order) => (isBuy(order) ? 1 : isSell(order) ? 2 : 0);

function rowOf(order: Order): TransactionRecord {
  const { fund, folio, plan } = order;
  const [date, time] = order.placedAt.split('T');
  const paymentFailed = order.status === 8;
  return {
    orderItemId: order.id,
    orderItemUniqueId: `item-${order.id}`,
    userTransactionNumber: `PLV${order.id}`,
    transactionTypeId: order.type,
    transactionTypeName: TYPE_NAMES[order.type],
    transactionSubType: plan ? systematic : normal,
    holdingCalculationBuySellType: sideOf(order),
    transactionStatus: order.status,
    transactionStatusLabel: STATUS_LABELS[order.status],
    systematicMethodId: plan?.id,
    systematicMethodType: plan?.type,
    instrumentId: fund.id,
    instrumentFullName: fund.fullName,
    instrumentCategoryShortName: fund.category.name.split(': ')[1],
    instrumentRecommendationType: fund.recommendation,
    secondaryInstrumentId: order.otherFund?.id,
    secondaryInstrumentFullName: order.otherFund?.fullName,
    serviceProviderId: fund.house.id,
    serviceProviderAccountId: folio?.id,
    serviceProviderAccountNumber: folio?.number,
    goalId: order.goalId,
    totalAmount: order.amount,
    quantity: order.units,
    // Pending orders have today's price until the fund house has set one.
    pricePerUnit: order.price ?? (isPending(order) ? fund.price : undefined),
    navDate: isSuccessful(order) ? dayText(openDayUntil(dayIn(date))) : undefined,
    orderDate: date,
    orderTime: time,
    transactionDate: date,
    valueDate: date,
    paymentDetailsRemarks: paymentFailed ? order.remark : undefined,
    remark: paymentFailed ? undefined : order.remark,
  };
}

/** The fund houses that a customer has ordered from. */
function housesOf(orders: Order[]): ServiceProviderFilter[] {
  const names = new Map(orders.map(({ fund }) => [fund.house.id, fund.house.name]));
  // Not all entries have their name in the same field.
  return [...names].map(([serviceProviderId, name], index) => ({
    serviceProviderId,
    ...(index % 2 ? { name } : { serviceProviderName: name }),
  }));
}

/** A customer's orders, newest first. */
export const transactions = new Hono().get('/:accountId/fetchTransactions', c => {
  const { orders } = portfolioOfCaller(c);
  const isHeldAway = jsonParam<boolean>(c, 'isHeldAway');
  const products = jsonParam<number[]>(c, 'productIds') ?? [];
  const requestedOrders = orders.filter(
    order =>
      (c.req.query('type') !== 'pending' || isPending(order)) &&
      (isHeldAway === undefined || isHeldAway === Boolean(order.folio?.brokerType)) &&
      (!products.length || products.includes(MUTUAL_FUNDS.productId)),
  );
  return c.json({
    ...listReply(c, requestedOrders.map(rowOf)),
    serviceProviderFilters: housesOf(requestedOrders),
  });
});
