import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import type { GoalCategory } from '#/core/types';

/** Starts a new goal of one kind. The customer can choose among the categories of that kind. */
export function goToCreateGoalScreen(selectedGoal: GoalCategory) {
  const subGoal = useStore
    .getState()
    .goalLogoData?.filter(({ goalType, isDefault }) => goalType === selectedGoal.goalType && !isDefault);
  pushOnce('goal_planning', { screen: 'create_goal', params: { selectedGoal, subGoal } });
}
