import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDate } from '#/core/dateDisplay';
import { currencyFormatterWithRupee, toFixedNumber } from '#/core/money';
import { OrderStatusPill } from '#/features/orderHistory/OrderStatusPill';
import { TransactionTypeBox } from '#/features/orderHistory/TransactionTypeBox';
import type { TransactionRecord } from '#/features/reporting/types';

const ids = testIds.sipCalendar;

const rupees = (amount?: number) => (amount ? currencyFormatterWithRupee(amount, 2) : '');

/** One order that changed a holding. */
export function TransactionItem({ item, index }: { item: TransactionRecord; index: number }) {
  const { t } = useTranslation();
  return (
    <Box style={styles.item}>
      <Box style={styles.line}>
        <TransactionTypeBox order={item} />
        <OrderStatusPill code={item.transactionStatus} />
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
      <Text variant="text12" color="greyText" textAlign="right">
        {`${t('fund_details.nav')}: ${rupees(item.pricePerUnit)}   ${t('dashboard_holding.units')}: ${toFixedNumber(item.quantity, 3)}`}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  item: {
    gap: spacing.spacing8,
    paddingVertical: spacing.spacing16,
    borderBottomWidth: 1,
    borderColor: colors.cardBorderColor,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
