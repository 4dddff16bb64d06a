import type { TFunction } from 'i18next';
import type { PlanKind } from '#/bank/plans/planSettings';
import type { SystematicDateSummary } from '#/bank/plans/types';
import { type PlanFilter, STATUSES } from '../planFilter';
import { PLAN_TEXTS } from '../planTexts';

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
  const texts = PLAN_TEXTS[kind];
  const shown = STATUSES.filter(({ id }) => statuses.includes(id)).map(({ title }) => title);
  if (shown.length > 0)
    return t('sip_calendar.showing_txnTypes', { statuses: joined(shown, t), activeTxnType: t(texts.plural) });
  if (!summary) return undefined;

  const { activeCount = 0, pauseCount: pausedCount = 0 } = summary;
  const values = {
    activeCount,
    pausedCount,
    activeTxnType: t(activeCount === 1 ? texts.singular : texts.plural),
    pausedTxnType: t(pausedCount === 1 ? texts.singular : texts.plural),
  };
  if (activeCount && pausedCount) return t('sip_calendar.you_have_active_paused_txn', values);
  if (pausedCount) return t('sip_calendar.you_have_paused_txn', values);
  return t(activeCount ? 'sip_calendar.you_have_active_txn' : 'sip_calendar.you_have_no_active_sips', values);
}
