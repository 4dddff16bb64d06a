import type { SystematicDateSummary } from '#/bank/plans/types';
import type { DashboardTopLevelData } from '#/bank/portfolio/types';

/** The summary of a goal's SIPs. The days are those of all SIPs: the calendar picks out the goal's own. */
export function sipSummaryOf(
  data: DashboardTopLevelData | undefined,
  goalId: number,
): SystematicDateSummary | null {
  const summary = data?.systematicDataForGoal?.[goalId]?.sip;
  if (!summary) return null;
  const { activeDateDetails = [], pauseDateDetails = [] } = data?.systematicData.sip ?? {};
  return { ...summary, activeDateDetails, pauseDateDetails };
}
