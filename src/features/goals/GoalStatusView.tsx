import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { GoalItem } from '#/bank/goals/types';
import { Box } from '#/components/global/Box';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';

const ids = testIds.dashboardFlow.goalTab;

const STATUSES = {
  achieved: {
    textKey: 'goal.goal_achieved',
    background: 'successStatusText',
    color: 'successStatusColor',
    id: ids.dashboardFlow_goal_achieved,
  },
  inProgress: {
    textKey: 'common.in_process',
    background: 'processingStatusColor',
    color: 'warning_800',
    id: ids.dashboardFlow_goal_in_progress,
  },
  onTrack: {
    textKey: 'goal.on_track',
    background: 'successBackgroundColor',
    color: 'successStatusText',
    id: ids.dashboard_flow_goal_tab_on_track,
  },
  needsAttention: {
    textKey: 'goal.needs_attention',
    background: 'errorBackgroundColor',
    color: 'failedStatusText',
    id: ids.dashboard_flow_goal_tab_need_attention,
  },
  unknown: { textKey: undefined, background: 'secondaryBg', color: 'greyText', id: '' },
} as const;

function getGoalStatusKey({ isGoalAchieved, isGoalInProgress, isGoalOnTrack, isOutlookUnknown }: GoalItem) {
  if (isGoalAchieved) return 'achieved';
  if (isGoalInProgress) return 'inProgress';
  if (isOutlookUnknown) return 'unknown';
  return isGoalOnTrack ? 'onTrack' : 'needsAttention';
}

interface GoalStatusViewProps {
  item: GoalItem;
  index: number;
  /** Opens the explanation of those two states that need one. */
  onInfoClick?: () => void;
}

/** The strip at the bottom of a goal's card, with the goal's status. */
export function GoalStatusView({ item, index, onInfoClick }: GoalStatusViewProps) {
  const { t } = useTranslation();
  const status = getGoalStatusKey(item);
  const { textKey, background, color, id } = STATUSES[status];
  const hasInfo = status === 'onTrack' || status === 'needsAttention';
  const strip = (
    <Box backgroundColor={background} style={styles.strip}>
      <Text variant="text12M" color={color} style={styles.text} {...testID(id && id + index)}>
        {textKey ? t(textKey) : HYPHEN_PLACEHOLDER}
      </Text>
      {hasInfo && <InfoIcon width={12} height={12} color={colors[color]} />}
    </Box>
  );
  if (!hasInfo) return strip;
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={{ top: 14 }} onPress={onInfoClick}>
      {strip}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(6),
    paddingVertical: scale(6),
    paddingHorizontal: scale(14),
  },
  text: { flexShrink: 1 },
});
