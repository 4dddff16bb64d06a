/*
 * Draws a sample detail screen for a deposit from fixed figures. The maturity amount comes first,
 * then a panel with a lock that states the term, then a grid of labelled cells. Nothing is loaded
 * or passed in: the labels come from the translations, and the cells of the grid show a
 * placeholder for their value.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { LabelValue } from '#/components/global/lists/LabelValue';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';

/**
 * Translation keys, in the order in which the cells appear. A key is also the React key of its
 * cell, so it may occur just once here. Eight entries at two per row give four rows.
 */
const ROWS: TextKey[] = [
  'common.ac_number',
  'common.interest_rate',
  'common.start_date',
  'common.maturity_date',
  'fd.interest_instruction_mod',
  'fd.tenure',
  'fd.nominee',
  'fd.maturity_instruction_mod',
];

export function TaxSavingDeposit() {
  const { t } = useTranslation();
  return (
    <ScreenFrame title={t('dashboard.tax_saving_deposit')} contentStyle={styles.content}>
      <LabelValue label={t('common.maturity_amount')} value="₹1,50,000.00" valueVariant="text24B" />
      <Box style={styles.lock}>
        <FontIcon name="lock-alt" type="solid" color={colors.infoTextColor} />
        <Text variant="text12" color="primaryText" flex={1}>
          {`${t('dashboard.tax_saving_desc')} 5 ${t('common.years')} (2030)`}
        </Text>
      </Box>
      <Box style={styles.rows}>
        {ROWS.map(label => (
          <LabelValue key={label} label={t(label)} value={HYPHEN_PLACEHOLDER} style={styles.cell} />
        ))}
      </Box>
    </ScreenFrame>
  );
}

/**
 * `rows` wraps and a `cell` takes half of the width, so two cells fill a row. The gap is set
 * between rows alone: with a gap between columns, two cells of 50% would no longer fit side by
 * side.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.spacing16 },
  lock: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.infoBackgroundColor,
  },
  rows: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.spacing16 },
  cell: { width: '50%' },
});
