import type { SystematicDateSummary } from '#/bank/plans/types';
import type { DashboardTopLevelData } from '#/bank/portfolio/types';

/** A goal's SIPs. Their days stand among those of all SIPs, from which the calendar picks the goal's own. */
export function sipSummaryOf(
  data: DashboardTopLevelData | undefined,
  goalId: number,
): SystematicDateSummary | null {
  const own = data?.systematicDataForGoal?.[goalId]?.sip;
  if (!own) return null;
  const { activeDateDetails = [], pauseDateDetails = [] } = data?.systematicData.sip ?? {};
  return { ...own, activeDateDetails, pauseDateDetails };
}
