import { firstInstalmentOf, lastInstalment, nextAvailableDate } from '#/bank/plans/planDates';
import { type Fund, planBounds, settingFor } from '#/bank/plans/planSettings';
import { DEFAULT_AMOUNT_MULTIPLIER, DEFAULT_MAX_AMOUNT, DEFAULT_MIN_AMOUNT } from '#/core/constants';
import { formatDateOrdinal } from '#/core/dateDisplay';
import { formatDateWithCustomFormat } from '#/core/dates';
import type { PlanSchedule } from '../../SipDate';
import type { AmountLimits } from '../entry';

/** What a holding can pay out every month: into another scheme, or to the customer. */
export type PayoutKind = 'stp' | 'swp';

export function instalmentLimits(fund: Fund, kind: PayoutKind): AmountLimits {
  const setting = settingFor(fund, kind);
  return {
    min: setting?.minInstallmentAmount || DEFAULT_MIN_AMOUNT,
    max: setting?.maxInstallmentAmount || DEFAULT_MAX_AMOUNT,
    step: setting?.multiplier || DEFAULT_AMOUNT_MULTIPLIER,
  };
}

/** The plan to begin with: from the next day that the scheme allows, as short as it may be. */
export function proposedSchedule(fund: Fund, kind: PayoutKind): PlanSchedule {
  const { days, minCount } = planBounds(fund, kind);
  return { day: Number.parseInt(nextAvailableDate(days) ?? days[0], 10), count: minCount };
}

/** A schedule as the review takes it. */
export function scheduleParams({ day, count }: PlanSchedule, kind: PayoutKind) {
  const first = firstInstalmentOf(kind, day);
  return {
    stpDay: formatDateOrdinal(day),
    startDate: formatDateWithCustomFormat(first),
    endDate: formatDateWithCustomFormat(lastInstalment(first, count)),
    transactionCount: String(count),
  };
}
