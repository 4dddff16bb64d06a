import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { StackedBar } from '#/components/charts/StackedBar';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { defaultTheme } from '#/components/global/theme/theme';
import { shorthandFormatterWithCurrency } from '#/core/money/money';
import { useStore } from '#/core/store';
import { figuresOf } from '../figures';
import type { DematSummary } from '../types';

const ids = testIds.stockChart;
const barColors = defaultTheme.colorArrays.dematColorBar;

interface DematLineHoldingProps {
  summary?: DematSummary;
  isBorderRequired?: boolean;
}

/** The parts of a demat account's value. */
export function DematLineHolding({ summary, isBorderRequired = true }: DematLineHoldingProps) {
  const { t } = useTranslation();
  const withFunds = useStore(state => state.isDematIncludingMutualFundChecked);
  const parts = figuresOf(summary, withFunds).parts.map((part, index) => ({
    ...part,
    color: barColors[index],
  }));
  if (parts.length === 0) return null;
  return (
    <Box
      style={[styles.box, isBorderRequired ? styles.border : styles.flat]}
      {...testID(testIds.dematHolding.vertical_stock_bar_chart)}
    >
      <StackedBar
        segments={parts.map(({ label, amount, color }) => ({ key: label, value: amount, color }))}
      />
      {parts
        .filter(({ amount }) => amount !== 0)
        .map(({ label, percentage, amount, color }) => (
          <Box key={label} style={styles.row}>
            <Box style={[styles.dot, { backgroundColor: color }]} />
            <Text variant="text12" color="darkGrayText" flex={1} {...testID(ids.stock_key)}>
              {`${t(label)} (${percentage}%)`}
            </Text>
            <Text variant="text12SB" color="primaryText" {...testID(ids.stock_value)}>
              {shorthandFormatterWithCurrency(amount)}
            </Text>
          </Box>
        ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: spacing.spacing8,
    padding: spacing.spacing16,
    borderBottomLeftRadius: borderRadii.cardBorderRadius,
    borderBottomRightRadius: borderRadii.cardBorderRadius,
    backgroundColor: colors.mainBackground,
  },
  // The surrounding card already has margins.
  flat: { paddingHorizontal: 0, paddingVertical: spacing.spacing8 },
  border: { borderWidth: 1, borderTopWidth: 0, borderColor: colors.cardBorderColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  dot: { width: scale(8), height: scale(8), borderRadius: scale(4) },
});
