import { startTransition, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGoalsList } from '#/bank/goals/queries';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Message } from '#/components/global/notices/Message';
import { Animation } from '#/components/global/pictures/Animation';
import { GoalDetailModal } from '#/components/global/sheets/GoalDetailModal';
import { TapShield } from '#/components/global/TapShield';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { GoalTabCard } from '#/features/goals/GoalTabCard';
import { useIsAmountVisible } from '../header/useAmountVisibility';
import { TabQueryGate } from '../TabQueryGate';
import { tabStyles } from './tabStyles';

const ids = testIds.dashboardFlow.goalTab;
const { pages, channel, cta } = analyticsKeys;

/** All of the customer's goals. Those that need attention come first. */
export function GoalsTab() {
  const { sortedGoalsData, isLoading, queries } = useGoalsList();
  const isAmountVisible = useIsAmountVisible();
  const renderedCount = useRenderedCount(sortedGoalsData.length);
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  const openInfo = () => setIsInfoOpen(true);

  if (isLoading) return <TabQueryGate queries={queries} />;
  if (sortedGoalsData.length === 0) return <NoGoals />;
  return (
    <>
      <Box gap={scale(16)} style={tabStyles.page}>
        {sortedGoalsData.slice(0, renderedCount).map((item, index) => (
          <GoalTabCard
            key={item.id}
            item={item}
            index={index}
            isAmountVisible={isAmountVisible}
            onInfoClick={openInfo}
          />
        ))}
        {/* The goals change places when the bank reports what an order has changed. */}
        <TapShield key={sortedGoalsData.map(({ id }) => id).join()} />
      </Box>
      <GoalDetailModal isVisible={isInfoOpen} submitBtn={() => setIsInfoOpen(false)} />
    </>
  );
}

const BATCH_SIZE = 10;

/**
 * How many cards of a long list are rendered so far. They are added in batches, so that touches are answered in
 * between. None is ever removed, so fast scrolling shows no gaps.
 */
function useRenderedCount(total: number) {
  const [renderedCount, setRenderedCount] = useState(BATCH_SIZE);
  useEffect(() => {
    if (renderedCount < total) startTransition(() => setRenderedCount(renderedCount + BATCH_SIZE));
  }, [renderedCount, total]);
  return renderedCount;
}

function NoGoals() {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Nestora, channel.Dashboard);
  const createGoal = () => {
    useStore.getState().setCurrentChannel(channel.Dashboard);
    handleClickEvent(cta.Create_Nestora);
    pushOnce('goal_planning', { screen: 'goal_plan' });
  };
  return (
    <Box alignItems="center" padding="spacing20" gap={scale(20)}>
      <Message
        picture={<Animation name="createGoal" style={{ width: scale(125), height: scale(180) }} />}
        title={t('goal.no_goals_title')}
        titleKey={ids.dashboard_flow_no_goals_tab_title}
        text={t('goal.no_goals_description')}
        textKey={ids.dashboard_flow_no_goals_tab_desc}
      />
      <Button
        size="medium"
        label={t('buttonLabel.create_goal')}
        onPress={createGoal}
        buttonKey={ids.dashboard_flow_no_goals_tab_set_goals_btn}
      />
    </Box>
  );
}
