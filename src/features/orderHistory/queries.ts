import { contextFilterOf, MUTUAL_FUNDS, reportingPath } from '#/bank/portfolio/api';
import { ServiceProviderFilter, TRANSACTION_IDS, TransactionRecord } from '#/bank/portfolio/types';
import { switchInTranscationId } from '#/core/constants';
import { useOnChange } from '#/core/hooks/useOnChange';
import { pageSchema, usePagedApiQuery } from '#/core/query/pagedQuery';
import { array } from '#/core/schema';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { type OrderFilters, orderParams } from './filter/filters';

const PAGE_SIZE = 10;

/** Fields that the bank only sends on request. */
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

const OrderPage = pageSchema(TransactionRecord, { serviceProviderFilters: array(ServiceProviderFilter) });

/** The customer's orders, newest first. A switch has two sides, of which only the sale is listed. */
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
        contextFilter: contextFilterOf(user?.id),
        productIds: MUTUAL_FUNDS.productId,
      },
      limit: PAGE_SIZE,
      idFields: TRANSACTION_IDS,
    },
    OrderPage,
  );
  const shown = rows?.filter(({ transactionTypeId }) => transactionTypeId !== switchInTranscationId);
  const isStillEmpty = shown?.length === 0 && orders.hasNextPage;
  // If a page only has the buying sides of switches, nothing is shown. The list then can't ask for the next page, so
  // this does.
  useOnChange(isStillEmpty && rows?.length, () => {
    if (isStillEmpty) orders.fetchMoreData();
  });
  return {
    ...orders,
    rows: isStillEmpty ? undefined : shown,
    isFailing: orders.isFailing || (isStillEmpty && orders.isNextPageFailing),
    /** Includes the buying sides of switches, which aren't shown. */
    total: firstPage?.total,
    fundHouses: firstPage?.serviceProviderFilters,
  };
}
