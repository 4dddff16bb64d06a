import type { TFunction } from 'i18next';
import type { PlanKind } from '#/bank/plans/planSettings';
import type { CalendarFundRow } from '#/bank/plans/types';
import { SYS_METHOD_TYPE } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import { SELECTED_DATE_LIST_SIP_STATUS, SIP_TXN_STATUS_MAP } from './rules';

/** The name of each kind of plan, and the text for a successful instalment. */
export const PLAN_TEXTS = {
  sip: { singular: 'common.sip', plural: 'sip_calendar.sips', done: 'sip_calendar.paid_msg' },
  stp: { singular: 'stp.stp', plural: 'sip_calendar.stps', done: 'sip_calendar.transferred' },
  swp: { singular: 'swp.swp', plural: 'sip_calendar.swps', done: 'sip_calendar.withdrawn' },
} as const satisfies Record<PlanKind, Record<string, TextKey>>;

/** The status of a plan on its day. Empty for an instalment in the future. */
export function statusText(status: number, kind: PlanKind, t: TFunction) {
  const statusStyle = SIP_TXN_STATUS_MAP[status as keyof typeof SIP_TXN_STATUS_MAP];
  if (!statusStyle) return undefined;
  const { singular, done } = PLAN_TEXTS[kind];
  return status === SELECTED_DATE_LIST_SIP_STATUS.PAID
    ? t(done)
    : t(statusStyle.label, { txnType: t(singular) });
}

/** What a screen reader says for a day, in place of its colour: "25, SIP, Paused". */
export function dayLabel(day: number, funds: CalendarFundRow[], kind: PlanKind, t: TFunction) {
  const texts = funds.flatMap(fund => [
    t(PLAN_TEXTS[kind].singular),
    statusText(fund.labelStatusType, kind, t),
  ]);
  return [day, ...new Set(texts)].filter(Boolean).join(', ');
}

export const isTransfer = (sipType?: number) => sipType === SYS_METHOD_TYPE.STP;
