import { useTranslation } from 'react-i18next';
import { goalIdOf } from '#/bank/goals/rules';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { NoResultsView } from '#/components/global/notices/NoResultsView';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { GoalFunds } from '../GoalFunds';
import { InvestmentOverviewCard } from './InvestmentOverviewCard';

/** The funds that belong to no goal. Each can be moved to one. */
export function UntaggedInvestment() {
  const { t } = useTranslation();
  const { goalsListWithUnclassified } = useParams<'untagged_journey', 'untagged_investment'>();
  const goal = goalsListWithUnclassified?.at(-1);

  const open = ({ instrumentId }: HoldingsRow) =>
    instrumentId &&
    pushOnce('holding_details', {
      isUntagged: true,
      instrumentId,
      goalId: goal && goalIdOf(goal),
      goalItem: goal,
    });
  return (
    <ScreenFrame isList title={t('common.investment_outside_nestora')}>
      <Box paddingHorizontal="pageSpacing">
        <InvestmentOverviewCard goal={goal} />
      </Box>
      {goal && <GoalFunds goalId={goalIdOf(goal)} onPress={open} empty={<NoResultsView />} />}
    </ScreenFrame>
  );
}
