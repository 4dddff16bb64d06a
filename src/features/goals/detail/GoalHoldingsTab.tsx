import { goalIdOf } from '#/bank/goals/rules';
import type { GoalItem } from '#/bank/goals/types';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { GoalFunds } from '#/features/holdings/GoalFunds';
import { goalPages } from './goalPages';

const { actions, channel } = analyticsKeys;

/** A goal's holdings. */
export function GoalHoldingsTab({ item }: { item: GoalItem }) {
  const page = goalPages(item).holdings;
  const { handleClickEvent } = useHandleAdobeEvents(page);
  const open = ({ instrumentId, instrumentName }: HoldingsRow) => {
    if (!instrumentId) return;
    handleClickEvent(instrumentName ?? '', actions.HyperLink);
    useStore.getState().setCurrentChannel(channel.Dashboard);
    pushOnce('holding_details', { instrumentId, goalId: goalIdOf(item), goalItem: item });
  };
  return <GoalFunds goalId={goalIdOf(item)} page={page} onPress={open} empty={<NoDataFound message />} />;
}
