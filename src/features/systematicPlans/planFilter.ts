import { FUND_STATUS_TYPE } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import type { Sort } from '#/core/nextSort';

const { ACTIVE, PAUSED, STOPPED, EXPIRED } = FUND_STATUS_TYPE;

export const STATUSES: { id: number; label: TextKey; title: string }[] = [
  { id: ACTIVE, label: 'common.active', title: 'Active' },
  { id: PAUSED, label: 'sip_calendar.paused', title: 'Paused' },
  { id: STOPPED, label: 'common.stopped', title: 'Stopped' },
  { id: EXPIRED, label: 'common.expired', title: 'Expired' },
];

export const SORTS = [
  { by: 'amount', up: 'common.amount_low_to_high', down: 'common.amount_high_to_low' },
  {
    by: 'nextExecutionDate',
    up: 'common.next_instalment_low_to_high',
    down: 'common.next_instalment_high_to_low',
  },
  { by: 'frequency', up: 'common.frequency_low_to_high', down: 'common.frequency_high_to_low' },
  { by: 'createdDate', up: 'common.sip_create_date', down: 'common.sip_create_date' },
] as const;

export interface PlanFilter {
  sort?: Sort<(typeof SORTS)[number]['by']>;
  /** The ticked statuses. If none is ticked, all plans match. */
  statuses: number[];
}

export const NO_FILTER: PlanFilter = { statuses: [] };

export const tickedRowCount = ({ sort, statuses }: PlanFilter) => statuses.length + (sort ? 1 : 0);

/** The parameters for the bank. Expired plans come last, unless another sort order is chosen. */
export function planLists({ sort, statuses }: PlanFilter) {
  const current = statuses.filter(status => status !== EXPIRED);
  const endsWithExpired = !sort && current.length === statuses.length - 1 && current.length > 0;
  return {
    orderBy: sort ? { [sort.by]: sort.direction } : { status: 'ASC' },
    statuses: statuses.length === 0 ? [ACTIVE, PAUSED, STOPPED] : endsWithExpired ? current : statuses,
    endsWithExpired: endsWithExpired || (!sort && statuses.length === 0),
  };
}
