import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList } from 'react-native';
import { Box } from '#/components/global/Box';
import { Gate } from '#/components/global/notices/Gate';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { getAccountID } from '#/core/account';
import { navigate, useParams } from '#/core/navigation';
import { useStore } from '#/core/store';
import { useGoalProductHolding } from '#/features/reporting/queries';
import type { HoldingsRow } from '#/features/reporting/types';
import { HoldingFilterBar } from '../HoldingFilterBar';
import type { HoldingSearchFilter } from '../holdingFilter';
import { MutualFundHoldingCard } from '../MutualFundHoldingCard';
import { NoResultsView } from '../NoResultsView';
import { InvestmentOverviewCard } from './InvestmentOverviewCard';

/** The funds that belong to no goal, and the way to give each of them one. */
export function UntaggedInvestment() {
  const { t } = useTranslation();
  const { goalsListWithUnclassified } = useParams<'untagged_journey', 'untagged_investment'>();
  const goal = goalsListWithUnclassified?.at(-1);
  const user = useStore(state => state.user);
  const [filter, setFilter] = useState<HoldingSearchFilter>({});
  const { productHoldingData, ...load } = useGoalProductHolding(
    getAccountID(user),
    user?.id,
    filter,
    goal?.id,
  );

  const open = ({ instrumentId }: HoldingsRow) =>
    instrumentId &&
    navigate('holding_details', { isUntagged: true, instrumentId, goalId: goal?.id, goalItem: goal });
  return (
    <ScreenFrame isList title={t('common.investment_outside_nestora')}>
      <Box paddingHorizontal="pageSpacing">
        <InvestmentOverviewCard goal={goal} />
      </Box>
      {goal && (
        <>
          <HoldingFilterBar
            searchFilter={{}}
            onFiltering={setFilter}
            clearAllFilter={() => setFilter({})}
            disabled={false}
          />
          <Gate isSmall loads={[load]} data={productHoldingData}>
            {({ calculatedHoldings }) => (
              <FlatList
                data={calculatedHoldings[0]?.data}
                keyExtractor={({ id }, index) => `${id ?? index}`}
                renderItem={({ item, index }) => (
                  <MutualFundHoldingCard item={item} index={index} onPress={open} />
                )}
                ListEmptyComponent={<NoResultsView />}
              />
            )}
          </Gate>
        </>
      )}
    </ScreenFrame>
  );
}
