import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { all } from '#/core/constants';

interface CasSyncHoldingProps {
  /** The tab of the holdings that it belongs to, if any. There it also shows the age of the figures. */
  routeKey?: string;
  handleGenerateCasOtp: () => void;
  enableCas: boolean;
  /** The date of the last update. */
  formattedDate: string;
}

/** A line below totals that include imported holdings, with a button to update those. */
export function CasSyncHolding({
  routeKey,
  handleGenerateCasOtp,
  enableCas,
  formattedDate,
}: CasSyncHoldingProps) {
  const { t } = useTranslation();
  return (
    <Box style={styles.strip}>
      <Text variant="text12" color="primaryText" flexShrink={1}>
        {routeKey === all
          ? t('cas.all_holding_sync_text')
          : routeKey && formattedDate && t('cas.external_holding_sync_text', { date: formattedDate })}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('cas.sync')}
        disabled={!enableCas}
        hitSlop={12}
        onPress={handleGenerateCasOtp}
        style={[styles.sync, !enableCas && styles.waiting]}
      >
        <FontIcon name="sync" type="regular" size={scale(12)} color={colors.infoTextColor} />
        <Text variant="text12SB" color="infoTextColor">
          {t('cas.sync')}
        </Text>
      </TouchableOpacity>
    </Box>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing12,
    paddingHorizontal: spacing.spacing16,
    paddingVertical: spacing.spacing10,
    borderBottomLeftRadius: borderRadii.cardBorderRadius,
    borderBottomRightRadius: borderRadii.cardBorderRadius,
    backgroundColor: colors.infoBackgroundColor,
  },
  sync: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing4 },
  waiting: { opacity: 0.5 },
});
