import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Spinner } from '#/components/global/notices/Spinner';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

interface ProfileRowProps {
  name?: string;
  /** The name isn't known yet. */
  isLoading?: boolean;
  onPress?: () => void;
}

/** The risk profile by which funds are proposed. A tap leads to the choice of another one. */
export function ProfileRow({ name, isLoading, onPress }: ProfileRowProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity accessibilityRole="button" disabled={isLoading} onPress={onPress} style={styles.row}>
      <Text
        variant="text14"
        color="primaryText"
        flex={1}
        {...testID(testIds.goalPlanningFlow.goal_set_invest_options_risk_profile)}
      >
        {t(name || isLoading ? 'risk_profile.investment_profile_header' : 'common.set_risk_profile')}
        <Text variant="text14SB" color="primaryText">
          {name}
        </Text>
      </Text>
      {isLoading ? (
        <Spinner size={scale(18)} />
      ) : (
        <FontIcon name="arrow-right" type="regular" size={scale(18)} color={colors.primaryColor} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.lightTertiaryPrimary,
  },
});
