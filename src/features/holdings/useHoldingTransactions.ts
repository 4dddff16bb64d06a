import { getAccountID } from '#/core/account';
import { pageOf, usePagedApiQuery } from '#/core/pagedQuery';
import { useStore } from '#/core/store';
import { SUCCESSFUL } from '#/features/orderHistory/orderKinds';
import { reportingPath } from '#/features/reporting/api';
import { TransactionRecord } from '#/features/reporting/types';

/** Whose orders: one scheme's, in these folios, for one goal or for all. */
export interface HoldingOrders {
  instrumentId: number;
  folioIds: (number | undefined)[];
  goalId?: number;
}

/** The orders behind a holding that were carried out, newest first. */
export function useHoldingTransactions({ instrumentId, folioIds, goalId }: HoldingOrders) {
  const accountId = getAccountID(useStore(state => state.user));
  return usePagedApiQuery(
    {
      path: reportingPath(accountId, 'fetchTransactions'),
      params: {
        type: 'both',
        orderBy: { transactionDate: 'DESC' },
        searchFilter: {
          serviceProviderAccountId: folioIds,
          transactionStatus: SUCCESSFUL,
          instrumentId: [instrumentId],
          ...(goalId !== undefined && { goalId: [goalId] }),
        },
      },
      limit: 20,
    },
    pageOf(TransactionRecord),
  );
}
