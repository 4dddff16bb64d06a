import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { goalProgressOf, isUnmapped, needsAttention } from '#/bank/goals/rules';
import type { GoalItem } from '#/bank/goals/types';
import { FilledBar } from '#/components/charts/FilledBar';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { RadioButton } from '#/components/global/fields/RadioButton';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { getMaskedString } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { getScreenWidth, scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { type Amount, shorthandFormatterWithCurrency, truncateDecimal } from '#/core/money/money';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { GoalPicture } from './GoalPicture';
import { GoalStatusView } from './GoalStatusView';

const ids = testIds.dashboardFlow.goalTab;
const { channel, pages, cta, actions } = analyticsKeys;
const PADDING = scale(14);
const RADIO = scale(20);

interface GoalTabCardProps {
  item: GoalItem;
  index: number;
  /** Explains the goal's status. */
  onInfoClick?: () => void;
  /** The small card, for a row that scrolls sideways. */
  isSmallCard?: boolean;
  /** The size of the box around the goal's picture, as in the designs. It is scaled to the phone. */
  customIconWidth?: number;
  customIconHeight?: number;
  /** For a list from which one goal is chosen. */
  isSelectable?: boolean;
  isSelected?: boolean;
  /** Replaces the default, which opens the goal's page. */
  handleOnPress?: () => void;
  isAmountVisible?: boolean;
}

/** A goal's card, with its progress and its status. */
export const GoalTabCard = memo(function GoalTabCard({
  item,
  index,
  onInfoClick,
  isSmallCard = false,
  customIconWidth = 40,
  customIconHeight = 40,
  isSelectable = false,
  isSelected = false,
  handleOnPress,
  isAmountVisible = true,
}: GoalTabCardProps) {
  const { handleClickEvent } = useHandleAdobeEvents(`${channel.Dashboard} : ${pages.Nestora_pageName}`);
  const { name, isGoalInProgress, isGoalAchieved } = item;
  const isGoal = !isUnmapped(item);
  /** A goal without any investment is neither on track nor off it. */
  const hasInvestments = isGoalInProgress || item.totalCurrentValue !== undefined;
  const idOf = (id: string) => testID(id + (isGoalInProgress ? ids.inProgress_suffix : index));

  const openGoal = () => {
    const status = needsAttention(item) ? cta.Need_Attention : cta.On_Track;
    handleClickEvent(name ?? '', actions.HyperLink, { index, status });
    useStore.getState().setCurrentChannel(channel.Dashboard);
    pushOnce('goal_detail', { item });
  };
  const press = handleOnPress ?? openGoal;

  const title = (
    <Text
      variant="text14SB"
      color="primaryText"
      numberOfLines={isSmallCard ? 1 : 2}
      // Beside the picture it fills the remaining width. Below the picture it is only as wide as needed.
      style={!isSmallCard && styles.fill}
      {...idOf(ids.dashboard_flow_goal_tab_title)}
    >
      {name}
    </Text>
  );

  return (
    <Box
      style={[styles.card, isSmallCard ? styles.small : styles.long]}
      {...idOf(ids.dashboard_flow_goal_card_wrapper)}
    >
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isGoalInProgress}
        onPress={press}
        style={styles.body}
        {...idOf(ids.dashboard_flow_goal_card)}
      >
        <Box style={[styles.top, { minHeight: scale(customIconHeight) }]}>
          <GoalPicture goal={item} width={customIconWidth} height={customIconHeight} />
          {isSmallCard ? <Box flex={1} /> : title}
          {isSelectable ? (
            <Box width={RADIO} />
          ) : isGoalAchieved ? (
            <FontIcon name="check-circle" type="solid" size={scale(18)} color={colors.successTextColor} />
          ) : (
            !isGoalInProgress && <ArrowRight />
          )}
        </Box>
        {isSmallCard && title}
        {isGoal && (
          <Progress item={item} isSmallCard={isSmallCard} isAmountVisible={isAmountVisible} idOf={idOf} />
        )}
      </TouchableOpacity>
      {/* Outside of the pressable area: goals in process can't be opened, but they can be chosen. */}
      {isSelectable && (
        <Box style={[styles.radio, { height: scale(customIconHeight) }]}>
          <RadioButton isChecked={isSelected} onPress={press} accessibilityLabel={name} />
        </Box>
      )}
      {isGoal && hasInvestments && <GoalStatusView item={item} index={index} onInfoClick={onInfoClick} />}
    </Box>
  );
});

interface ProgressProps extends Pick<Required<GoalTabCardProps>, 'item' | 'isSmallCard' | 'isAmountVisible'> {
  idOf: (id: string) => object;
}

function Progress({ item, isSmallCard, isAmountVisible, idOf }: ProgressProps) {
  const { t } = useTranslation();
  const { totalCurrentValue = 0, targetAmount = 0, isGoalInProgress } = item;
  const progress = goalProgressOf(item);
  const isGood = item.isGoalOnTrack || item.isGoalAchieved || item.isOutlookUnknown;
  const show = (amount: Amount) =>
    isAmountVisible ? shorthandFormatterWithCurrency(amount) : getMaskedString();
  const amounts = {
    achievedAmount: show(totalCurrentValue),
    achievedPercentage: truncateDecimal(progress * 100),
    targetAmount: show(targetAmount),
  };
  const text = { variant: 'text12', color: 'darkGrayText' } as const;
  const valueId = idOf(ids.dashboard_flow_goal_tab_current_label);
  return (
    <>
      <FilledBar
        progress={progress}
        height={scale(8)}
        radius={scale(4)}
        color={isGood ? colors.royalBlue : colors.gradientEndRed}
        unfilledColor={colors.lightGrayBorder}
      />
      {isSmallCard ? (
        <Text {...text} {...valueId}>
          {`${amounts.achievedAmount} (${amounts.achievedPercentage}%) / ${amounts.targetAmount}`}
        </Text>
      ) : (
        <Box style={styles.bottom}>
          <Text {...text} style={styles.fill} {...valueId}>
            {isGoalInProgress
              ? t('goal.goal_in_process_disclaimer')
              : t('goal.achieved_out_of_target', amounts)}
          </Text>
          {isGoalInProgress && targetAmount > 0 && (
            <Text {...text} {...idOf(ids.dashboard_flow_goal_tab_target_label)}>
              {`${t('dashboard.target')}${t('common.colon')} ${amounts.targetAmount}`}
            </Text>
          )}
        </Box>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    overflow: 'hidden',
  },
  small: { width: getScreenWidth(50) },
  // There may be hundreds of cards. A browser only lays out the visible ones.
  long: { contentVisibility: 'auto', containIntrinsicSize: 'auto 150px' } as ViewStyle,
  body: { flexGrow: 1, gap: scale(10), padding: PADDING },
  top: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  radio: { position: 'absolute', top: PADDING, right: PADDING, justifyContent: 'center' },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  fill: { flex: 1 },
});
