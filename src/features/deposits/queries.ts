import type { AccountId } from '#/core/account';
import { PRODUCT } from '#/core/account';
import { useApiQuery } from '#/core/query';
import { list, needed, number, record } from '#/core/records';
import { contextOf, groupedBy, reportingPath, type UserId } from '#/features/reporting/api';
import { DepositHoldingItem } from './types';

const DepositHoldings = record({ total: number, data: needed(list(DepositHoldingItem)) });

/** The customer's deposits, one row an account. */
export function useDepositHolding(userId: UserId, accountId: AccountId) {
  const { data: depositHoldingData, ...status } = useApiQuery(
    {
      key: 'Reporting/despositHolding',
      path: reportingPath(accountId, 'fetchHoldings'),
      params: {
        groupByConfigurations: groupedBy([
          ['serviceProviderAccountId', 'instrumentName', 'serviceProviderAccountNumber'],
        ]),
        contextFilter: contextOf(userId),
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
    DepositHoldings,
  );
  return { depositHoldingData, ...status };
}
