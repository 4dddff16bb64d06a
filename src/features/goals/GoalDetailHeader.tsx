import { useTranslation } from 'react-i18next';
import { isAchieved } from '#/bank/goals/rules';
import type { GoalItem } from '#/bank/goals/types';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { goBack } from '#/core/navigation/navigation';
import { GoalAchievedCard } from './GoalAchievedCard';
import { GoalCard } from './GoalCard';
import { getGoalTintColor } from './goalCardColors';

interface GoalDetailHeaderProps {
  item: GoalItem;
  onBackPress?: () => void;
}

/** The header of a goal's pages, in the goal's colour, with its progress. */
export function GoalDetailHeader({ item, onBackPress = goBack }: GoalDetailHeaderProps) {
  const { t } = useTranslation();
  return (
    <Box style={{ backgroundColor: getGoalTintColor(item.name) }}>
      <PageNavBar background="transparent" title={t('goal.goal_heading')} onBackPress={onBackPress} />
      {isAchieved(item) ? <GoalAchievedCard item={item} /> : <GoalCard item={item} />}
    </Box>
  );
}
