import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { DashboardTopLevelData } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { getMaskedString } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { lineWidth, scale, scaleByWidth } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { shorthandFormatterWithCurrency } from '#/core/money/money';
import { pushOnce } from '#/core/navigation/navigation';
import { cardStyles } from './cardStyles';

const ids = testIds.dashboardFlow;

interface OrderUnderProcessProps {
  pendingData: NonNullable<DashboardTopLevelData['pendingTxnData']>;
  /** Makes the order history show only pending orders. */
  orderPending: boolean;
  isAmountVisible: boolean;
}

/** The orders that the fund houses are processing. */
export function OrderUnderProcess({ pendingData, orderPending, isAmountVisible }: OrderUnderProcessProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(
    analyticsKeys.pages.Dashboard_Overview,
    analyticsKeys.channel.Dashboard,
  );
  const { totalPendingCount, buyPendingAmount, sellPendingAmount } = pendingData;
  const hasBought = Number(buyPendingAmount) > 0;
  const hasSold = Number(sellPendingAmount) > 0;
  const show = (amount?: number) =>
    isAmountVisible ? shorthandFormatterWithCurrency(amount) : getMaskedString();

  const openOrders = () => {
    handleClickEvent(analyticsKeys.cta.Transactions);
    pushOnce('order_history', { orderPending, title: t('transaction.my_transaction') });
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={openOrders}
      style={[cardStyles.card, cardStyles.row]}
    >
      {Boolean(totalPendingCount) && (
        <Box style={styles.count}>
          <Text variant="text18SB" color="whiteText">
            {totalPendingCount}
          </Text>
        </Box>
      )}
      <Box flex={1}>
        <Text variant="text14SB" color="primaryText">
          {t('dashboard.transactions_in_process')}
        </Text>
        <Box overflow="hidden">
          <Box style={styles.amounts}>
            {hasBought && (
              <Amount
                label={t('dashboard.bought')}
                value={show(buyPendingAmount)}
                labelTestId={ids.dashboard_flow_transactions_card_bougth_label}
                valueTestId={ids.dashboard_flow_transactions_card_bougth_value}
              />
            )}
            {hasSold && (
              <Amount
                label={t('dashboard.sold')}
                value={show(sellPendingAmount)}
                labelTestId={ids.dashboard_flow_transactions_card_sold_label}
                valueTestId={ids.dashboard_flow_transactions_card_sold_value}
              />
            )}
          </Box>
        </Box>
      </Box>
      <ArrowRight />
    </TouchableOpacity>
  );
}

interface AmountProps {
  label: string;
  value: string;
  labelTestId: string;
  valueTestId: string;
}

const Amount = ({ label, value, labelTestId, valueTestId }: AmountProps) => (
  <Box flexDirection="row" alignItems="center">
    <Box style={styles.line} />
    <Text variant="text12" color="darkGrayText" marginRight="spacing4" {...testID(labelTestId)}>
      {label}:
    </Text>
    <Text variant="text12SB" color="primaryText" {...testID(valueTestId)}>
      {value}
    </Text>
  </Box>
);

const styles = StyleSheet.create({
  count: {
    minWidth: scaleByWidth(36),
    height: scaleByWidth(36),
    paddingHorizontal: scale(8),
    borderRadius: scaleByWidth(18),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.processingStatusText,
  },
  // Hides the separator before the first amount of a row, by moving it over the edge.
  amounts: { flexDirection: 'row', flexWrap: 'wrap', marginTop: scale(4), marginLeft: -scale(21) },
  line: {
    width: lineWidth,
    height: scale(12),
    marginHorizontal: scale(10),
    backgroundColor: colors.grayBorder,
  },
});
