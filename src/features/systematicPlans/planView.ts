import type { PlanKind } from '#/bank/plans/planSettings';
import type { SystematicPlan } from '#/bank/plans/types';
import { FUND_STATUS_TYPE, HYPHEN_PLACEHOLDER, SYS_METHOD_TYPE } from '#/core/constants';
import { formatDate } from '#/core/dates/formatDate';
import type { TextKey } from '#/core/i18n/i18n';

export const PLAN_KINDS: PlanKind[] = ['sip', 'stp', 'swp'];

/** The labels for the last and the next instalment. */
const INSTALMENTS = {
  sip: { last: 'sip_calendar.last_paid_on', next: 'sip_calendar.next_due' },
  stp: { last: 'sip_calendar.last_transfer', next: 'sip_calendar.next_transfer' },
  swp: { last: 'sip_calendar.last_withdrawal', next: 'sip_calendar.next_withdrawal' },
} as const satisfies Record<PlanKind, Record<string, TextKey>>;

const dateOf = (date?: string) => formatDate(date) || HYPHEN_PLACEHOLDER;

/** The texts that screens show for a plan. A transfer without a target shows as a SIP. */
export function planView(plan: SystematicPlan) {
  const { type, status, toInstrumentFullName, currentInstallmentNo: done = 0 } = plan;
  const isTransfer = type === SYS_METHOD_TYPE.STP && Boolean(toInstrumentFullName);
  const kind: PlanKind = isTransfer ? 'stp' : type === SYS_METHOD_TYPE.SWP ? 'swp' : 'sip';
  const hasEnded = status === FUND_STATUS_TYPE.STOPPED || status === FUND_STATUS_TYPE.EXPIRED;
  return {
    kind,
    hasEnded,
    last: { label: INSTALMENTS[kind].last, date: dateOf(done > 0 ? plan.previousExecutionDate : undefined) },
    next: { label: INSTALMENTS[kind].next, date: dateOf(hasEnded ? undefined : plan.nextExecutionDate) },
    first: dateOf(plan.firstExecutionDate),
    end: dateOf(plan.endDate),
  };
}

/** The progress of a plan, in per cent. */
export const planProgressOf = ({ currentInstallmentNo = 0, transactionCount }: SystematicPlan) =>
  Math.min(Math.max(Math.ceil((currentInstallmentNo / (transactionCount || 1)) * 100), 0), 100);
