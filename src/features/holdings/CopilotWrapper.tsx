import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/FontIcon';
import { CoachMark } from '#/components/global/notices/CoachMark';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { type Amount, currencyFormatterWithRupee } from '#/core/money';

const ids = testIds.dashboardFlow;

interface CopilotWrapperProps {
  /** Without one the label stands alone. */
  amount?: Amount;
  label?: string;
  onCloseTooltip: () => void;
  /** Holds the `CopilotSteps` that the tooltip points at. */
  children: ReactNode;
}

/** A dark tooltip with an amount to the paisa, or with the reason why there is none. */
export function CopilotWrapper({ amount, label, onCloseTooltip, children }: CopilotWrapperProps) {
  const { t } = useTranslation();
  const hasAmount = amount !== undefined && amount !== null && amount !== '';
  const text = hasAmount
    ? `${label || t('common.available_balance_dashboard_label')}${t('common.colon')} ${currencyFormatterWithRupee(amount, 2)}`
    : label;
  const tooltip = (
    <Box style={styles.tooltip}>
      <Text
        variant="text12SB"
        color="whiteText"
        style={styles.text}
        {...testID(
          hasAmount
            ? ids.dashboard_bank_balance_tooltip_balance
            : ids.dashboard_bank_balance__errormsg_tooltip,
        )}
      >
        {text}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        hitSlop={12}
        onPress={onCloseTooltip}
        {...testID(ids.dashboard_bank_balance_close_btn)}
      >
        <FontIcon name="times" type="light" size={scale(18)} color={colors.whiteText} />
      </TouchableOpacity>
    </Box>
  );
  return (
    <CoachMark tooltip={tooltip} arrowColor={colors.mediumDarkText}>
      {children}
    </CoachMark>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingVertical: scale(10),
    paddingHorizontal: scale(14),
    backgroundColor: colors.mediumDarkText,
  },
  text: { flexShrink: 1 },
});
