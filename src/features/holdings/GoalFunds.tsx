import { type ReactElement, useState } from 'react';
import { useGoalProductHolding } from '#/bank/portfolio/queries';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { longListProps } from '#/components/global/lists/longListProps';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { ThreatWarnings } from '#/features/threats/ThreatWarnings';
import { FlatList } from '#/platform/lists';
import { HoldingFilterBar } from './filter/HoldingFilterBar';
import type { HoldingSearchFilter } from './filter/holdingFilter';
import { MutualFundHoldingCard } from './MutualFundHoldingCard';

interface GoalFundsProps {
  goalId: number;
  /** The analytics name of the page with the list. */
  page?: string;
  onPress: (fund: HoldingsRow) => void;
  /** Shown if the goal has no funds, or none that match the filter. */
  empty: ReactElement;
}

/** The funds in a goal, with a filter. */
export function GoalFunds({ goalId, page, onPress, empty }: GoalFundsProps) {
  const user = useStore(state => state.user);
  const [filter, setFilter] = useState<HoldingSearchFilter>({});
  const { productHoldingData, ...load } = useGoalProductHolding(getAccountID(user), user?.id, filter, goalId);
  return (
    <>
      <HoldingFilterBar
        searchFilter={{}}
        onFiltering={setFilter}
        clearAllFilter={() => setFilter({})}
        disabled={false}
        page={page}
      />
      <QueryGate isSmall queries={[load]} data={productHoldingData}>
        {({ calculatedHoldings }) => (
          <FlatList
            {...longListProps}
            // A new choice starts at the top of the list.
            key={JSON.stringify(filter)}
            data={calculatedHoldings[0]?.data}
            keyExtractor={({ id }, index) => `${id ?? index}`}
            renderItem={({ item, index }) => (
              <MutualFundHoldingCard item={item} index={index} onPress={onPress} />
            )}
            ListEmptyComponent={empty}
          />
        )}
      </QueryGate>
      <ThreatWarnings />
    </>
  );
}
