import { type InvestmentMode, ORDER_TYPES } from '#/bank/cart/transactionType';
import { lumpsumTransactionSubType, SIPTransactionSubType } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import type { Sort } from '#/core/nextSort';
import { INVESTMENT_MODES, ORDER_STATUS } from '../orderKinds';

/** What the customer has chosen in "Sort & Filters". */
export interface OrderFilters {
  sort?: Sort<'amount' | 'date'>;
  statuses: StatusGroup[];
  mode?: InvestmentMode;
  sides: Side[];
  /** By their ids. */
  houses: number[];
}

export const NO_FILTERS: OrderFilters = { statuses: [], sides: [], houses: [] };

export const STATUS_GROUPS = {
  Successful: { label: 'common.successfull_filter', codes: [ORDER_STATUS.successful] },
  Processing: {
    label: 'common.proccessing_filter',
    codes: [ORDER_STATUS.initiated, ORDER_STATUS.sentToFundHouse, ORDER_STATUS.inProgress],
  },
  Failed: {
    label: 'common.failed',
    codes: [
      ORDER_STATUS.rejected,
      ORDER_STATUS.rejectedByFundHouse,
      ORDER_STATUS.cancelledByCustomer,
      ORDER_STATUS.cancelledByManager,
      ORDER_STATUS.paymentFailed,
      ORDER_STATUS.failed,
    ],
  },
} as const satisfies Record<string, { label: TextKey; codes: number[] }>;
export type StatusGroup = keyof typeof STATUS_GROUPS;

export const SIDES = {
  Buy: { label: 'common.buy', code: 1 },
  Sell: { label: 'common.sell', code: 2 },
} as const satisfies Record<string, { label: TextKey; code: number }>;
export type Side = keyof typeof SIDES;

/** How many rows are ticked. */
export const tickedRowCount = ({ sort, statuses, mode, sides, houses }: OrderFilters) =>
  (sort ? 1 : 0) +
  // "All" counts as a row too.
  (statuses.length === Object.keys(STATUS_GROUPS).length ? statuses.length + 1 : statuses.length) +
  (mode ? 1 : 0) +
  sides.length +
  houses.length;

/** The parameters of the bank's search. They only contain what has been chosen. */
export function orderParams({ sort, statuses, mode, sides, houses }: OrderFilters, searchTerm = '') {
  const plan = mode && INVESTMENT_MODES[mode].plan;
  const types = Object.values(ORDER_TYPES).filter(({ once, monthly }) => mode === (plan ? monthly : once));
  const lists = {
    transactionStatus: statuses.flatMap(group => [...STATUS_GROUPS[group].codes]),
    serviceProviderId: houses,
    holdingCalculationBuySellType: sides.map(side => SIDES[side].code),
    transactionSubType: mode ? [plan ? SIPTransactionSubType : lumpsumTransactionSubType] : [],
    // With both a plan and a side chosen, the types would exclude each other.
    transactionTypeId: plan && sides.length ? [] : types.flatMap(({ ids }) => ids),
    systematicMethodType: plan ? [plan] : [],
  };
  const name = searchTerm.trim();
  const searchFilter = {
    ...Object.fromEntries(Object.entries(lists).filter(([, list]) => list.length)),
    ...(name && { instrumentFullName: name }),
  };
  return { searchFilter, orderBy: orderByOf(sort) };
}

/** Newest first, unless another order is chosen. */
function orderByOf(sort: OrderFilters['sort']) {
  if (!sort) return { valueDate: 'DESC', orderTime: 'DESC', orderItemId: 'DESC' };
  const { by, direction } = sort;
  return by === 'amount' ? { totalAmount: direction } : { valueDate: direction, orderTime: direction };
}
