import { SYS_METHOD_TYPE } from '#/core/constants';
import type { TextKey } from '#/core/i18n';

export type PlanKind = 'sip' | 'stp' | 'swp';

/** What a kind of plan is called, one and many, and what became of an instalment that went well. */
export const PLAN_WORDS = {
  sip: { one: 'common.sip', many: 'sip_calendar.sips', done: 'sip_calendar.paid_msg' },
  stp: { one: 'stp.stp', many: 'sip_calendar.stps', done: 'sip_calendar.transferred' },
  swp: { one: 'swp.swp', many: 'sip_calendar.swps', done: 'sip_calendar.withdrawn' },
} as const satisfies Record<PlanKind, Record<string, TextKey>>;

export const isTransfer = (sipType: number) => sipType === SYS_METHOD_TYPE.STP;
