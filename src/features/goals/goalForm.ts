import type { GoalItem, GoalUpdateRequest } from '#/bank/goals/types';
import { DateUnits, dateFormats, MAX_GOAL_TARGET_AMOUNT, MIN_GOAL_TARGET_AMOUNT } from '#/core/constants';
import {
  changeDate,
  type DateValue,
  dateDiffStartAndEndDate,
  momentDate,
  momentISOString,
} from '#/core/dates/dates';

export const GOAL_LIMITS = { min: MIN_GOAL_TARGET_AMOUNT, max: MAX_GOAL_TARGET_AMOUNT };

/** The number of months from now until a date's month, at least 1. It is 0 without a date. */
export function calendarMonthsUntil(date: DateValue): number {
  const [end, today] = [momentDate(date), momentDate()].map(day => day.startOf('month'));
  return end.isValid() ? Math.max(1, dateDiffStartAndEndDate(end, today, DateUnits.MONTHS_UNIT)) : 0;
}

/** The number of months until a picked date. A part of a month counts as a whole one. */
export const monthsUntilRoundedUp = (date: Date) =>
  Math.trunc(dateDiffStartAndEndDate(date, momentDate(), DateUnits.MONTHS_UNIT, true)) + 1;

interface GoalForm {
  name: string;
  amount: number;
  /** How many months ahead the goal ends, if the customer has picked a new end. */
  pickedMonths?: number;
}

/** The changes to send to the bank. If no new end was picked, the old one stays, to the day. */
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
