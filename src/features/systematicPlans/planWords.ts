import type { TFunction } from 'i18next';
import type { PlanKind } from '#/bank/plans/planSettings';
import type { CalendarFundRow } from '#/bank/plans/types';
import { SYS_METHOD_TYPE } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import { SELECTED_DATE_LIST_SIP_STATUS, SIP_TXN_STATUS_MAP } from './rules';

/** The words for each kind of plan in singular and plural, and for a successful instalment. */
export const PLAN_WORDS = {
  sip: { one: 'common.sip', many: 'sip_calendar.sips', done: 'sip_calendar.paid_msg' },
  stp: { one: 'stp.stp', many: 'sip_calendar.stps', done: 'sip_calendar.transferred' },
  swp: { one: 'swp.swp', many: 'sip_calendar.swps', done: 'sip_calendar.withdrawn' },
} as const satisfies Record<PlanKind, Record<string, TextKey>>;

/** The status of a plan on its day. Empty for an instalment in the future. */
export function statusText(status: number, kind: PlanKind, t: TFunction) {
  const statusStyle = SIP_TXN_STATUS_MAP[status as keyof typeof SIP_TXN_STATUS_MAP];
  if (!statusStyle) return undefined;
  const { one, done } = PLAN_WORDS[kind];
  return status === SELECTED_DATE_LIST_SIP_STATUS.PAID ? t(done) : t(statusStyle.label, { txnType: t(one) });
}

/** What a screen reader says for a day, in place of its colour: "25, SIP, Paused". */
export function dayLabel(day: number, funds: CalendarFundRow[], kind: PlanKind, t: TFunction) {
  const words = funds.flatMap(fund => [t(PLAN_WORDS[kind].one), statusText(fund.labelStatusType, kind, t)]);
  return [day, ...new Set(words)].filter(Boolean).join(', ');
}

export const isTransfer = (sipType: number) => sipType === SYS_METHOD_TYPE.STP;
