import { contextFilterOf, groupedBy, reportingPath, type UserId } from '#/bank/portfolio/api';
import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import { defaultToNoRows, pageSchema } from '#/core/query/pagedQuery';
import { useApiQuery } from '#/core/query/query';
import { queryClient, reloadLater } from '#/core/query/queryClient';
import { useStore } from '#/core/store';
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
 * Invalidates everything that shows the customer's money, after a deposit was booked or broken, or may have been. The
 * list of deposits is also removed: an old one must not show until the new one has loaded.
 */
export function invalidateDeposits(accountId: AccountId) {
  const { bankBalance, allProducts, analytics, family } = REPORTING_KEYS;
  const totals = REPORTING_KEYS.totals(useStore.getState().user?.id, accountId);
  queryClient.resetQueries({ queryKey: [HOLDINGS] });
  reloadLater(HOLDINGS);
  // The dashboard's other figures follow its totals.
  reloadLater(totals);
  // Some keys continue with a goal's id, or with a grouping of the family's holdings.
  const starts = [bankBalance(accountId), allProducts, analytics, totals, family(accountId)];
  queryClient.invalidateQueries({
    predicate: ({ queryKey: [key] }) => starts.some(start => String(key).startsWith(start)),
  });
}
