import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { isUnmapped } from '#/bank/goals/rules';
import type { FolioHolding } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useParams } from '#/core/navigation/navigation';

const ids = testIds.sipCalendar;

/** The goal of a folio. It is only shown if the page was opened from a goal, or from the holdings without a goal. */
export function GoalTag({ holding }: { holding: FolioHolding }) {
  const { t } = useTranslation();
  const { isUntagged, goalItem } = useParams<'holding_details'>();
  const { handleClickEvent } = useHandleAdobeEvents(analyticsKeys.pages.Holdings_Scheme_Detail_page);
  const chooseGoal = () => pushOnce('select_goal', { holding, goalItem });
  const changeGoal = () => {
    handleClickEvent(analyticsKeys.cta.Edit_Tagged_to_Nestora);
    chooseGoal();
  };

  // Several folios together may belong to several goals.
  if (!holding.serviceProviderAccountNumber) return null;
  if (isUntagged || (goalItem && isUnmapped(goalItem)))
    return (
      <Box style={styles.block}>
        <Text variant="text14M" color="primaryText" flex={1} {...testID(ids.my_sip_list_detail_tag_desc)}>
          {t('dashboard.bind_goal')}
        </Text>
        <Button
          size="small"
          label={t('common.tag_now')}
          onPress={chooseGoal}
          buttonKey={ids.my_sip_list_detail_tag_btn}
        />
      </Box>
    );
  if (!goalItem || !holding.goalId) return null;
  return (
    <Box style={styles.block}>
      <Text variant="text14M" color="primaryText" flex={1} {...testID(ids.my_sip_list_detail_goal_mapped)}>
        {t('goal.nestora_mapped')}
      </Text>
      <Text
        variant="text12SB"
        color="primaryColor"
        numberOfLines={1}
        style={styles.goal}
        {...testID(ids.my_sip_list_detail_dream_home)}
      >
        {holding.goalName}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('common.edit')}
        hitSlop={scale(12)}
        onPress={changeGoal}
        {...testID(ids.my_sip_goal_icon)}
      >
        <FontIcon name="pen" size={scale(16)} color={colors.primaryColor} />
      </TouchableOpacity>
    </Box>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing12 },
  goal: {
    maxWidth: '60%',
    paddingHorizontal: spacing.spacing12,
    paddingVertical: spacing.spacing5,
    borderRadius: spacing.spacing4,
    backgroundColor: colors.lightTertiaryPrimary,
  },
});
