import type { TFunction } from 'i18next';
import type { PlanKind } from '#/bank/plans/planSettings';
import type { SystematicDateSummary } from '#/bank/plans/types';
import { type PlanFilter, STATUSES } from '../planFilter';
import { PLAN_WORDS } from '../planWords';

/** "Active, Paused and Stopped" */
function joined(titles: string[], t: TFunction) {
  const last = titles.at(-1);
  return titles.length < 2 ? last : `${titles.slice(0, -1).join(', ')} ${t('sip_calendar.and_text')} ${last}`;
}

/** The text above the list: the selected statuses, or the number of active and paused plans. */
export function countLine(
  kind: PlanKind,
  { statuses }: PlanFilter,
  summary: SystematicDateSummary | undefined,
  t: TFunction,
) {
  const words = PLAN_WORDS[kind];
  const shown = STATUSES.filter(({ id }) => statuses.includes(id)).map(({ title }) => title);
  if (shown.length > 0)
    return t('sip_calendar.showing_txnTypes', { statuses: joined(shown, t), activeTxnType: t(words.many) });
  if (!summary) return undefined;

  const { activeCount = 0, pauseCount: pausedCount = 0 } = summary;
  const named = {
    activeCount,
    pausedCount,
    activeTxnType: t(activeCount === 1 ? words.one : words.many),
    pausedTxnType: t(pausedCount === 1 ? words.one : words.many),
  };
  if (activeCount && pausedCount) return t('sip_calendar.you_have_active_paused_txn', named);
  if (pausedCount) return t('sip_calendar.you_have_paused_txn', named);
  return t(activeCount ? 'sip_calendar.you_have_active_txn' : 'sip_calendar.you_have_no_active_sips', named);
}
