import { contextOf, MUTUAL_FUNDS, reportingPath } from '#/bank/portfolio/api';
import { ServiceProviderFilter, TransactionRecord } from '#/bank/portfolio/types';
import { getAccountID } from '#/core/account';
import { switchInTranscationId } from '#/core/constants';
import { pageOf, usePagedApiQuery } from '#/core/pagedQuery';
import { list } from '#/core/records';
import { useStore } from '#/core/store';
import { useOnChange } from '#/core/useOnChange';
import { type OrderFilters, orderParams } from './filter/filters';

const ROWS_A_PAGE = 10;

/** What the list needs beside the fields that every order has. */
const fieldsToInclude = [
  'systematicMethodTypeLabel',
  'orderDate',
  'instrumentCategoryShortName',
  'orderItemUniqueId',
  'instrumentFullName',
  'secondaryInstrumentFullName',
  'secondaryInstrumentId',
  'orderTime',
  'valueDate',
  'remark',
  'paymentDetailsRemarks',
];

const OrderPage = pageOf(TransactionRecord, { serviceProviderFilters: list(ServiceProviderFilter) });

/** The customer's orders, newest first; a switch counts once, by the side that sells. */
export function useOrders(filters: OrderFilters, searchTerm: string, isPendingOnly: boolean) {
  const user = useStore(state => state.user);
  const { rows, firstPage, ...orders } = usePagedApiQuery(
    {
      path: reportingPath(getAccountID(user), 'fetchTransactions'),
      params: {
        type: isPendingOnly ? 'pending' : 'both',
        isHeldAway: false,
        ...orderParams(filters, searchTerm),
        fieldsToInclude,
        contextFilter: contextOf(user?.id),
        productIds: MUTUAL_FUNDS.productId,
      },
      limit: ROWS_A_PAGE,
    },
    OrderPage,
  );
  const shown = rows?.filter(({ transactionTypeId }) => transactionTypeId !== switchInTranscationId);
  const hasMore = orders.hasNextPage && !orders.isNextPageFailing;
  const isStillEmpty = shown?.length === 0 && hasMore;
  // A page of buying sides alone shows nothing, and no end of a list that could ask for the next one.
  useOnChange(isStillEmpty && rows?.length, () => {
    if (isStillEmpty) orders.fetchMoreData();
  });
  return {
    ...orders,
    rows: isStillEmpty ? undefined : shown,
    /** Before the buying sides of switches are left out. */
    total: firstPage?.total,
    fundHouses: firstPage?.serviceProviderFilters,
  };
}
