import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { RangeSlider } from '#/components/global/fields/RangeSlider';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { FULL_SHARE } from '../shares';

interface PercentageSliderProps {
  percentage: number;
  setPercentage: (percentage: number) => void;
  /** Explains what a share of 100 % means. */
  explainsFullShare: boolean;
}

/** A nominee's share of the holdings, in whole per cent. */
export function PercentageSlider({ percentage, setPercentage, explainsFullShare }: PercentageSliderProps) {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      <Text variant="text20SB" color="primaryText">
        {t('auth.holding_percentage')}
      </Text>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <Box flex={3}>
          <RangeSlider
            color="primary"
            maximumTrackTintColor={colors.primaryColorLight}
            tapToSeek
            accessibilityLabel={t('auth.holding_percentage')}
            minimumValue={1}
            maximumValue={FULL_SHARE}
            step={1}
            value={percentage}
            valueText={`${percentage}%`}
            onValueChange={setPercentage}
          />
        </Box>
        <Box style={styles.value}>
          <Text variant="text16M" color="primaryText">
            {percentage}%
          </Text>
        </Box>
      </Box>
      {explainsFullShare && percentage === FULL_SHARE && (
        <Box style={styles.note}>
          <InfoIcon width={scale(20)} height={scale(20)} color={colors.primaryText} style={styles.icon} />
          <Text variant="text12M" color="primaryText" flexShrink={1}>
            {t('auth.holding_allocation_for_this_nominee_is_100')}
          </Text>
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  value: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: spacing.spacing12,
    borderWidth: 1,
    borderColor: colors.grayBorder,
    borderRadius: borderRadii.radius8,
  },
  icon: { flexShrink: 0 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing8,
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.lightTertiaryViolet,
  },
});
