import { lastInstalment, nextAvailableDate, sipCalculateNextDate } from '#/bank/plans/planDates';
import { type Fund, planBounds, settingFor } from '#/bank/plans/planSettings';
import { DEFAULT_AMOUNT_MULTIPLIER, DEFAULT_MAX_AMOUNT, DEFAULT_MIN_AMOUNT } from '#/core/constants';
import { type DateValue, formatDateWithCustomFormat } from '#/core/dates/dates';
import { formatDateOrdinal } from '#/core/dates/formatDate';
import type { PlanSchedule } from '../../SipDate';
import type { OrderAmountLimits } from '../amountRules';

/** Monthly plans that take money from a holding: a transfer into another scheme (STP), or a withdrawal (SWP). */
export type PayoutKind = 'stp' | 'swp';

export function instalmentLimits(fund: Fund, kind: PayoutKind): OrderAmountLimits {
  const setting = settingFor(fund, kind);
  return {
    min: setting?.minInstallmentAmount || DEFAULT_MIN_AMOUNT,
    max: setting?.maxInstallmentAmount || DEFAULT_MAX_AMOUNT,
    step: setting?.multiplier || DEFAULT_AMOUNT_MULTIPLIER,
  };
}

/** The default schedule: the next possible day, and the smallest number of instalments. */
export function proposedSchedule(fund: Fund, kind: PayoutKind): PlanSchedule {
  const { days, minCount } = planBounds(fund, kind);
  return { day: Number.parseInt(nextAvailableDate(days) ?? days[0], 10), count: minCount };
}

/** The schedule as parameters for the review. */
export function scheduleParams({ day, count }: PlanSchedule, today?: DateValue) {
  const first = sipCalculateNextDate(day, today);
  return {
    stpDay: formatDateOrdinal(day),
    startDate: formatDateWithCustomFormat(first),
    endDate: formatDateWithCustomFormat(lastInstalment(first, count)),
    transactionCount: String(count),
  };
}
