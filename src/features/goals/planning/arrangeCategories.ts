import { customGoalId, GOAL_CATEGORY_TYPE } from '#/core/constants';
import type { GoalCategory } from '#/core/types';

const SPECIAL: number[] = [customGoalId, GOAL_CATEGORY_TYPE.LUMINARA_CATEGORY];

/** The kinds of goals in the order in which they are offered. Two of them are highlighted. */
export function arrangeCategories(categories: GoalCategory[]) {
  const main = categories.filter(({ isDefault }) => isDefault);
  const special = main
    .filter(({ goalType }) => SPECIAL.includes(goalType))
    .sort((a, b) => a.goalType - b.goalType);
  const ordinary = main.filter(({ goalType }) => !SPECIAL.includes(goalType));
  const promotedCount = special.length === 2 ? 0 : 1;
  return {
    recommended: [...special, ...ordinary.slice(0, promotedCount)],
    more: ordinary.slice(promotedCount),
  };
}
