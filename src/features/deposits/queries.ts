import { contextFilterOf, groupedBy, reportingPath, type UserId } from '#/bank/portfolio/api';
import { defaultToNoRows, pageSchema } from '#/core/query/pagedQuery';
import { useApiQuery } from '#/core/query/query';
import { clearQuery, dropQueries } from '#/core/query/queryClient';
import { type AccountId, PRODUCT } from '#/core/user/account';
import { DepositHoldingItem } from './types';

const HOLDINGS = 'Reporting/despositHolding';

/** The customer's deposits, one row for each account. */
export function useDepositHolding(userId: UserId, accountId: AccountId) {
  const { data: depositHoldingData, ...status } = useApiQuery(
    {
      key: HOLDINGS,
      path: reportingPath(accountId, 'fetchHoldings'),
      params: {
        groupByConfigurations: groupedBy([
          ['serviceProviderAccountId', 'instrumentName', 'serviceProviderAccountNumber'],
        ]),
        contextFilter: contextFilterOf(userId),
        searchFilter: { productId: [PRODUCT.deposits] },
        fieldsToInclude: [
          'maturityAmount',
          'depositMaturityDate',
          'interestRate',
          'instrumentCategoryName',
          'depositStartDate',
          'instrumentBOSCode',
          'isSellAllowed',
        ],
      },
      withoutAccount: { total: 0, data: [] },
    },
    defaultToNoRows(pageSchema(DepositHoldingItem)),
  );
  return { depositHoldingData, ...status };
}

/**
 * Reloads everything after a deposit was booked or broken, or may have been. The old list of deposits is dropped, so that
 * it doesn't show until the new one has loaded.
 */
export function dropDeposits() {
  dropQueries(HOLDINGS);
  clearQuery();
}
