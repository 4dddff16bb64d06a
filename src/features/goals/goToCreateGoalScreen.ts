import { navigate } from '#/core/navigation';
import { useStore } from '#/core/store';
import type { GoalCategory } from '#/core/types';

/** Begins a goal of a kind, with those that belong to the kind to choose from. */
export function goToCreateGoalScreen(selectedGoal: GoalCategory) {
  const subGoal = useStore
    .getState()
    .goalLogoData?.filter(({ goalType, isDefault }) => goalType === selectedGoal.goalType && !isDefault);
  navigate('goal_planning', { screen: 'create_goal', params: { selectedGoal, subGoal } });
}
