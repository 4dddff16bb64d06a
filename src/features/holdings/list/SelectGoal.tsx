import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Header } from '#/components/global/bars/Header';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { LabelValue } from '#/components/global/lists/LabelValue';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { GOAL_NAME_UNCLASSIFIED } from '#/core/constants';
import { useNavigationType } from '#/core/navigation/navigation';
import {
  CarIcon,
  ChildEducationIcon,
  CustomGoalIcon,
  GoalHomeIcon,
  GoalsMarriageIcon,
  GoalsVacationIcon,
  RetirementIcon,
  WealthIcon,
} from '#/icons';

const EXISTING = [
  { label: 'Retirement', Icon: RetirementIcon },
  { label: 'Child Education', Icon: ChildEducationIcon },
  { label: 'Home', Icon: GoalHomeIcon },
  { label: 'Car', Icon: CarIcon },
  { label: GOAL_NAME_UNCLASSIFIED, Icon: GoalsVacationIcon },
];

const NEW = [
  { label: 'Retirement', Icon: RetirementIcon },
  { label: 'Child Education', Icon: ChildEducationIcon },
  { label: 'Vacation', Icon: GoalsVacationIcon },
  { label: 'Car', Icon: CarIcon },
  { label: 'Home', Icon: GoalHomeIcon },
  { label: 'Marriage', Icon: GoalsMarriageIcon },
  { label: 'Wealth', Icon: WealthIcon },
  { label: 'Create your own Nestora', Icon: CustomGoalIcon },
];

/** A sample screen for choosing a goal. Its goals are made up, and nothing leads here. */
export function SelectGoal() {
  const { t } = useTranslation();
  const navigation = useNavigationType();
  const [isNew, setIsNew] = useState(false);
  const [marked, setMarked] = useState<string>();
  const flip = () => {
    setIsNew(!isNew);
    setMarked(undefined);
  };
  const half = (label: string, isOn: boolean) => (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isOn}
      onPress={flip}
      style={[styles.half, { backgroundColor: isOn ? colors.primaryBg : colors.semiTransparentColor }]}
    >
      <Text variant="text14SB" color={isOn ? 'whiteText' : 'textLight'}>
        {label}
      </Text>
    </TouchableOpacity>
  );
  return (
    <ScreenFrame
      header={
        <Header
          title={t('common.select_goal')}
          txtColor="primaryText"
          iconColor={colors.primaryText}
          navigation={navigation}
        />
      }
      footer={<Button size="large" label={t('dashboard_holding.save')} />}
      contentStyle={styles.content}
    >
      <Box accessibilityRole="tablist" style={styles.halves}>
        {half(t('dashboard_holding.existing'), !isNew)}
        {half(t('dashboard_holding.new'), isNew)}
      </Box>
      {(isNew ? NEW : EXISTING).map(({ label, Icon }) => (
        <TouchableOpacity
          key={label}
          accessibilityRole="radio"
          aria-checked={label === marked}
          onPress={() => setMarked(label === marked ? undefined : label)}
          style={styles.card}
        >
          <Box style={styles.title}>
            <Icon />
            <FontIcon
              name={label === marked ? 'check-circle' : 'circle'}
              type={label === marked ? 'solid' : 'light'}
              size={label === marked ? 20 : 16}
              color={label === marked ? colors.primaryColor : colors.inactiveColor}
            />
          </Box>
          <Text variant="text12SemiBold" color="primaryText">
            {label}
          </Text>
          {!isNew && <LabelValue label="1-Apr-55" value="" />}
          {!isNew && <LabelValue label="Market value" value="31.4L" />}
        </TouchableOpacity>
      ))}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.spacing16,
  },
  halves: { flexDirection: 'row', width: '100%', overflow: 'hidden', borderRadius: borderRadii.radius8 },
  half: { flex: 1, alignItems: 'center', padding: spacing.spacing12 },
  card: {
    width: '47.5%',
    gap: spacing.spacing8,
    padding: spacing.spacing16,
    borderWidth: 1,
    borderColor: colors.cardBorderColor,
    borderRadius: borderRadii.radius8,
  },
  title: { flexDirection: 'row', justifyContent: 'space-between' },
});
