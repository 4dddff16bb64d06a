import { getAccountID } from '#/core/account';
import { useApiQuery } from '#/core/query';
import { list, needed, record } from '#/core/records';
import { useStore } from '#/core/store';
import { contextOf, reportingPath } from '#/features/portfolio/api';
import { FolioHolding } from '#/features/portfolio/types';

/** One folio's units of a scheme, goal by goal. */
export function useGoalRows({ instrumentId, serviceProviderAccountNumber }: FolioHolding, enabled = true) {
  const user = useStore(state => state.user);
  const { data, ...load } = useApiQuery(
    {
      path: reportingPath(getAccountID(user), 'fetchHoldings'),
      params: {
        searchFilter: { instrumentId, serviceProviderAccountNumber },
        contextFilter: contextOf(user?.id),
        includeAllGoals: true,
        fieldsToInclude: ['goalTargetAmount', 'goalEndDate', 'goalType'],
      },
      enabled,
      withoutAccount: { data: [] },
    },
    record({ data: needed(list(FolioHolding)) }),
  );
  // An order must never go to another folio than the one that was chosen.
  const rows = data?.data.filter(row => row.serviceProviderAccountNumber === serviceProviderAccountNumber);
  return { rows, ...load };
}
