import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import { type ColorName, colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { LiveRegion } from '#/components/LiveRegion';
import { customGoalId, flowGoalPlanning } from '#/core/constants';
import { changeDate } from '#/core/dates/dates';
import { formatDateYear } from '#/core/dates/formatDate';
import { customCurrencyFormatter } from '#/core/money/money';
import { navigate, pushOnce, useParams } from '#/core/navigation/navigation';
import {
  BlueRightArrow,
  CreateYourOwnGoal,
  SelectFundsIcon,
  SelectMultipleBasketIcon,
  SVGCode,
} from '#/icons';

/** The goal has been created. The customer chooses between proposed funds and their own choice. */
export function NestoraCreated() {
  const { t } = useTranslation();
  const plan = useParams<'goal_planning', 'nestora_created'>();
  const { goal_amount = 0, target_months = 0, goal_name, selectedGoal, subGoal, newGoalData } = plan;
  const isCustom = Boolean(selectedGoal?.icon) && selectedGoal?.goalType === customGoalId;

  const back = () =>
    navigate('goal_planning', {
      screen: 'create_goal',
      params: { selectedGoal, subGoal, isBackPress: true },
    });
  const chooseFunds = () =>
    pushOnce('diy_journey', {
      screen: 'filter',
      params: {
        goalItemId: newGoalData?.id,
        isSelfJourney: true,
        goal_name,
        selectedGoal,
        subGoal,
        addSchemes: true,
        flowName: flowGoalPlanning,
        newGoalData,
      },
    });

  const created = t('goal.nestora_created_successfully', { nestoraName: goal_name });
  return (
    <ScreenFrame header={<PageHeader onBackPress={back} />} contentStyle={styles.content}>
      <Box style={styles.head}>
        {isCustom ? (
          <CreateYourOwnGoal width={PICTURE} height={PICTURE} />
        ) : (
          <Box style={styles.tile}>
            <SVGCode xml={selectedGoal?.icon} width={PICTURE} height={PICTURE} />
          </Box>
        )}
        <LiveRegion announcement={created}>
          <Text accessibilityRole="header" variant="text20B" color="whiteText" textAlign="center">
            {created}
          </Text>
        </LiveRegion>
        <Text variant="text14" color="whiteText" textAlign="center">
          {t('goal.need_by', {
            nestoraAmount: customCurrencyFormatter(goal_amount),
            nestoraYear: formatDateYear(changeDate(target_months, 'month')),
          })}
        </Text>
      </Box>
      <Box style={styles.options}>
        <Text accessibilityRole="header" variant="text18SB" color="primaryText">
          {t('goal.lets_start_investing')}
        </Text>
        <InvestmentOption
          title={t('goal.with_plenvia_analysts')}
          text={t('goal.select_from_multiple_baskets')}
          picture={<SelectMultipleBasketIcon width={scale(40)} height={scale(40)} />}
          tileColor="lightTertiaryYellow"
          onPress={() => pushOnce('goal_planning', { screen: 'investment', params: plan })}
        />
        <InvestmentOption
          title={t('goal.by_myself')}
          text={t('goal.myself_sub_heading')}
          picture={<SelectFundsIcon width={scale(40)} height={scale(40)} />}
          tileColor="lightTertiaryBlue"
          onPress={chooseFunds}
        />
      </Box>
    </ScreenFrame>
  );
}

interface InvestmentOptionProps {
  title: string;
  text: string;
  picture: ReactNode;
  tileColor: ColorName;
  onPress: () => void;
}

const InvestmentOption = ({ title, text, picture, tileColor, onPress }: InvestmentOptionProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.option}>
    <Box backgroundColor={tileColor} style={styles.picture}>
      {picture}
    </Box>
    <Box flex={1} gap={spacing.spacing4}>
      <Text variant="text16SB" color="primaryText">
        {title}
      </Text>
      <Text variant="text12" color="greyText">
        {text}
      </Text>
    </Box>
    <BlueRightArrow />
  </TouchableOpacity>
);

const PICTURE = scale(120);

const styles = StyleSheet.create({
  content: { paddingTop: 0, paddingHorizontal: 0 },
  head: {
    alignItems: 'center',
    gap: spacing.spacing12,
    padding: spacing.pageSpacing,
    paddingBottom: spacing.spacing30,
    backgroundColor: colors.primaryHeaderBg,
  },
  tile: {
    padding: scale(10),
    borderRadius: borderRadii.radius16,
    backgroundColor: colors.whiteText,
  },
  options: { gap: spacing.spacing16, padding: spacing.pageSpacing },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    padding: spacing.spacing16,
    borderWidth: 1,
    borderColor: colors.infoBackgroundColor,
    borderRadius: borderRadii.radius16,
  },
  picture: { padding: spacing.spacing12, borderRadius: borderRadii.radius12 },
});
