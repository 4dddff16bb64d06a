import { reportingPath } from '#/bank/portfolio/api';
import { TRANSACTION_IDS, TransactionRecord } from '#/bank/portfolio/types';
import { pageSchema, usePagedApiQuery } from '#/core/query/pagedQuery';
import type { Id } from '#/core/schema';
import { useAccountId } from '#/core/user/account';
import { ORDER_STATUS } from '#/features/orderHistory/orderKinds';

/** The filter for the orders: one scheme in these folios, for one goal or all, or one plan. */
export interface HoldingOrders {
  instrumentId?: number;
  folioIds?: (number | undefined)[];
  goalId?: number;
  systematicMethodId?: Id;
}

/** The completed orders of a holding, newest first. */
export function useHoldingTransactions({
  instrumentId,
  folioIds,
  goalId,
  systematicMethodId,
}: HoldingOrders) {
  const accountId = useAccountId();
  return usePagedApiQuery(
    {
      path: reportingPath(accountId, 'fetchTransactions'),
      params: {
        type: 'both',
        orderBy: { transactionDate: 'DESC' },
        searchFilter: {
          transactionStatus: ORDER_STATUS.successful,
          ...(folioIds && { serviceProviderAccountId: folioIds }),
          ...(instrumentId !== undefined && { instrumentId: [instrumentId] }),
          ...(goalId !== undefined && { goalId: [goalId] }),
          ...(systematicMethodId !== undefined && { systematicMethodId }),
        },
      },
      limit: 20,
      idFields: TRANSACTION_IDS,
    },
    pageSchema(TransactionRecord),
  );
}
