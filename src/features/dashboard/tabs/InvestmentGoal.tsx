import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { useGoalsList } from '#/bank/goals/queries';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Animation } from '#/components/global/pictures/Animation';
import { GoalDetailModal } from '#/components/global/sheets/GoalDetailModal';
import { TapShield } from '#/components/global/TapShield';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { DASHBOARD_TAB } from '#/core/constants';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { GoalTabCard } from '#/features/goals/GoalTabCard';
import { GoalJarIcon } from '#/icons';
import { FlatList } from '#/platform/lists';
import { useIsAmountVisible } from '../header/useAmountVisibility';
import { cardStyles } from '../overview/cardStyles';
import { TabQueryGate } from '../TabQueryGate';

const ids = testIds.dashboardFlow.overviewTab;
const { pages, channel, cta, actions } = analyticsKeys;

interface InvestmentGoalProps {
  goals: ReturnType<typeof useGoalsList>;
  /** Opens another of the dashboard's tabs. */
  onIndexChange: (index: number) => void;
}

/** The customer's goals, as a row that scrolls sideways. */
export function InvestmentGoal({ goals, onIndexChange }: InvestmentGoalProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Overview, channel.Dashboard);
  const { sortedGoalsData, isLoading, queries } = goals;
  const isAmountVisible = useIsAmountVisible();
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  const openInfo = () => setIsInfoOpen(true);

  if (!isLoading && sortedGoalsData.length === 0) return <NoGoalsView />;
  const seeAll = () => {
    handleClickEvent(cta.Nestora, actions.HyperLink);
    useStore.getState().setCurrentChannel(channel.Dashboard);
    onIndexChange(DASHBOARD_TAB.goals);
  };
  return (
    <Box style={[cardStyles.card, styles.card]}>
      <Box style={[cardStyles.row, styles.inset, styles.heading]}>
        <GoalJarIcon width={scale(24)} height={scale(24)} />
        <Text
          accessibilityRole="header"
          variant="text14SB"
          color="primaryText"
          style={styles.fill}
          {...testID(ids.dashboard_flow_overview_goal_label)}
        >
          {t('common.nestoras')}
          {!isLoading && ` (${sortedGoalsData.length})`}
        </Text>
        <ClickableText variant="text12SB" color="primaryColor" onPress={seeAll}>
          {t('common.see_all')}
        </ClickableText>
      </Box>
      {isLoading ? (
        <TabQueryGate queries={queries} isSmall />
      ) : (
        <Box>
          <FlatList
            horizontal
            showsHorizontalScrollIndicator={false}
            data={sortedGoalsData}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item, index }) => (
              <GoalTabCard
                isSmallCard
                item={item}
                index={index}
                isAmountVisible={isAmountVisible}
                onInfoClick={openInfo}
              />
            )}
            contentContainerStyle={[styles.inset, styles.goals]}
          />
          {/* The goals change places when it is known which of them need attention. */}
          <TapShield key={sortedGoalsData.map(({ id }) => id).join()} />
        </Box>
      )}
      <GoalDetailModal isVisible={isInfoOpen} submitBtn={() => setIsInfoOpen(false)} />
    </Box>
  );
}

function NoGoalsView() {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Overview, channel.Dashboard);
  const createGoal = () => {
    handleClickEvent(cta.Create_Nestora, actions.HyperLink);
    pushOnce('goal_planning', { screen: 'goal_plan' });
  };
  return (
    <Box style={[cardStyles.card, cardStyles.row, styles.invitation]}>
      <Box flex={1} alignItems="flex-start">
        <Text variant="text16Bold" color="yellow_900" {...testID(ids.dashboard_flow_overview_no_goal_title)}>
          {t('dashboard.no_goals_title')}
        </Text>
        <Text
          variant="text12"
          color="infoText"
          marginTop="spacing6"
          marginBottom="spacing14"
          {...testID(ids.dashboard_flow_overview_no_goal_sub_title)}
        >
          {t('dashboard.no_goals_sub_title')}
        </Text>
        <Button size="medium" label={t('buttonLabel.create_goal')} onPress={createGoal} />
      </Box>
      <Animation name="createGoalOverview" size={scale(120)} />
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0 },
  inset: { paddingHorizontal: spacing.spacing14 },
  heading: { gap: scale(8) },
  goals: { gap: scale(12), paddingTop: scale(14) },
  fill: { flex: 1 },
  invitation: { borderColor: colors.yellow_300, backgroundColor: colors.lightTertiaryYellow },
});
