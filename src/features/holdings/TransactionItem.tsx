import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { TransactionRecord } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDate } from '#/core/dates/formatDate';
import { currencyFormatterWithRupee, toFixedNumber } from '#/core/money/money';
import { OrderStatusPill } from '#/features/orderHistory/OrderStatusPill';
import { nounOf, orderStatusOf } from '#/features/orderHistory/orderKinds';
import { orderLabels } from './orderLabels';

const ids = testIds.sipCalendar;

const rupees = (amount?: number) => (amount ? currencyFormatterWithRupee(amount, 2) : '');

/** One order that changed a holding. */
export const TransactionItem = memo(function TransactionItem({
  item,
  index,
}: {
  item: TransactionRecord;
  index: number;
}) {
  const { t } = useTranslation();
  const { effect, color, kind, note } = orderLabels(item);
  const idOf = (value: unknown) => testID(`${value}${ids.my_sip_transactions_modal}${index}`);
  return (
    <Box style={styles.item}>
      <Box style={styles.line}>
        <Box style={styles.labels}>
          <Box backgroundColor={color} style={styles.dot} />
          <Text variant="text12M" color="primaryText">
            {nounOf(t, effect)}
          </Text>
          {(kind || note) && (
            <Box style={styles.kind} {...idOf(item.transactionTypeName)}>
              <Text variant="text12M" color="greyText">
                {kind ? t(kind).toUpperCase() : note}
              </Text>
            </Box>
          )}
        </Box>
        <Box {...idOf(orderStatusOf(item.transactionStatus).status)}>
          <OrderStatusPill order={item} />
        </Box>
      </Box>
      <Box style={styles.line}>
        <Text
          variant="text14"
          color="greyText"
          {...testID(`${ids.my_sip_transactions_modal_sip_date}${index}`)}
        >
          {formatDate(item.transactionDate || item.orderDate) || HYPHEN_PLACEHOLDER}
        </Text>
        <Text
          variant="text14SB"
          color="primaryText"
          {...testID(`${ids.my_sip_transactions_modal_sip_value}${index}`)}
        >
          {rupees(item.totalAmount)}
        </Text>
      </Box>
      <Box style={styles.figures}>
        <Text variant="text12" color="greyText" {...testID(`${ids.my_sip_transactions_modal_price}${index}`)}>
          {`${t('fund_details.nav')}: `}
          <Text variant="text12" color="greyText" {...idOf(item.pricePerUnit)}>
            {rupees(item.pricePerUnit)}
          </Text>
        </Text>
        <Text variant="text12" color="greyText" {...testID(`${ids.my_sip_transactions_modal_units}${index}`)}>
          {`${t('dashboard_holding.units')}: `}
          <Text variant="text12" color="greyText" {...idOf(item.quantity)}>
            {toFixedNumber(item.quantity, 3)}
          </Text>
        </Text>
      </Box>
    </Box>
  );
});

const styles = StyleSheet.create({
  item: {
    gap: spacing.spacing8,
    paddingVertical: spacing.spacing16,
    borderBottomWidth: 1,
    borderColor: colors.cardBorderColor,
  },
  labels: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  kind: {
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing2,
    borderRadius: borderRadii.radius4,
    backgroundColor: colors.text_100,
  },
  figures: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing.spacing12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
