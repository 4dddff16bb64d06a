import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { getMaskedString } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';
import { shorthandFormatterWithCurrency, toFixedNumber } from '#/core/money/money';
import { useIsAmountVisible } from '../header/useAmountVisibility';

const ids = testIds.dashboardFlow.analyticsTab;

interface TotalAmountViewProps {
  labelKey: TextKey;
  /** The value of all funds, and the share of this part in per cent. */
  total?: number;
  weight?: number;
}

/** The value of one kind of asset in the customer's funds. Nothing shows while it isn't known. */
export function TotalAmountView({ labelKey, total, weight }: TotalAmountViewProps) {
  const { t } = useTranslation();
  const isAmountVisible = useIsAmountVisible();
  if (!total || !weight) return null;
  const amount = isAmountVisible ? shorthandFormatterWithCurrency((total / 100) * weight) : getMaskedString();
  return (
    <Box style={styles.box}>
      <Text
        variant="text14"
        color="darkGrayText"
        style={styles.label}
        {...testID(ids.dashboard_flow_analytics_total_amount_label + labelKey)}
      >
        {t(labelKey)}
      </Text>
      <Text
        variant="text14SB"
        color="primaryText"
        {...testID(ids.dashboard_flow_analytics_total_amount_value + labelKey)}
      >
        {amount}
      </Text>
      <Text
        variant="text14"
        color="primaryText"
        {...testID(ids.dashboard_flow_analytics_total_weight_value + labelKey)}
      >
        {`(${toFixedNumber(weight, 2)}%)`}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(4),
    marginHorizontal: spacing.spacing20,
    marginVertical: scale(10),
    padding: spacing.spacing14,
    borderWidth: 1,
    borderColor: colors.cardBorderColor,
    borderRadius: borderRadii.cardBorderRadius,
  },
  label: { flex: 1 },
});
