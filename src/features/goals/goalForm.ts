import type { GoalItem, GoalUpdateRequest } from '#/bank/goals/types';
import { DateUnits, dateFormats, MAX_GOAL_TARGET_AMOUNT, MIN_GOAL_TARGET_AMOUNT } from '#/core/constants';
import {
  changeDate,
  type DateValue,
  dateDiffStartAndEndDate,
  momentDate,
  momentISOString,
} from '#/core/dates';

export const GOAL_LIMITS = { min: MIN_GOAL_TARGET_AMOUNT, max: MAX_GOAL_TARGET_AMOUNT };

/** How many months ahead the month of a date lies, and one for the current month; 0 without a date. */
export function monthsUntil(date: DateValue): number {
  const [end, today] = [momentDate(date), momentDate()].map(day => day.startOf('month'));
  return end.isValid() ? Math.max(1, dateDiffStartAndEndDate(end, today, DateUnits.MONTHS_UNIT)) : 0;
}

/** The whole months that a picked date needs: one that has begun counts. */
export const monthsTo = (date: Date) =>
  Math.trunc(dateDiffStartAndEndDate(date, momentDate(), DateUnits.MONTHS_UNIT, true)) + 1;

interface GoalForm {
  name: string;
  amount: number;
  /** How far ahead the goal is to end, when the customer picked another end. */
  pickedMonths?: number;
}

/** The end that the goal has stays to the day, unless the customer picked another. */
export function goalUpdateOf(
  goal: GoalItem,
  { name, amount: targetAmount, pickedMonths }: GoalForm,
): GoalUpdateRequest {
  const pickedDay = changeDate(pickedMonths ?? 0, DateUnits.M_UNIT).format(dateFormats.YYYYMMDD_DASH);
  return {
    name,
    startDate: momentISOString(),
    endDate: pickedMonths ? `${pickedDay}T00:00:00.000Z` : goal.endDate,
    targetAmount,
    expectedCorpus: targetAmount,
    goalCategoryId: goal.goalCategoryId,
    type: goal.type,
  };
}
