import { GENDER_TYPE, GOAL_CATEGORY_TYPE } from '../constants';
import type { AppUser, GoalCategory } from '../types';

export const sortGoalData = (categories: GoalCategory[]) =>
  [...categories].sort((a, b) => a.sequence - b.sequence);

/** The goals that this customer is offered. The women's goal is only for women, and only while it is switched on. */
export function goalsOfferedTo(user: AppUser | null, categories: GoalCategory[], isWomensGoalOn: boolean) {
  if (isWomensGoalOn && user?.gender === GENDER_TYPE.FEMALE) return categories;
  return categories.filter(({ goalType }) => goalType !== GOAL_CATEGORY_TYPE.LUMINARA_CATEGORY);
}

/** Maps the ids of a list's records to one of their fields, for pictures that screens look up. */
export const fieldById = <T extends { id: number }, Field extends keyof T>(list: T[], field: Field) =>
  Object.fromEntries(list.map(entry => [entry.id, entry[field]])) as Record<number, NonNullable<T[Field]>>;
