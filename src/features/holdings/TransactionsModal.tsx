import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Separator } from '#/components/global/layout/separators';
import { longListProps } from '#/components/global/lists/longListProps';
import { PagedList } from '#/components/global/lists/PagedList';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { TransactionItem } from './TransactionItem';
import { type HoldingOrders, useHoldingTransactions } from './useHoldingTransactions';

interface TransactionsModalProps extends HoldingOrders {
  isVisible: boolean;
  onClose: () => void;
}

/** The order history of a holding. */
export function TransactionsModal({ isVisible, onClose, ...holding }: TransactionsModalProps) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal visible={isVisible} snapPoints={['100%']} onDismiss={onClose}>
      <Text
        accessibilityRole="header"
        variant="text18SB"
        color="primaryText"
        paddingHorizontal="pageSpacing"
        paddingTop="spacing20"
        paddingBottom="spacing10"
        {...testID(testIds.sipCalendar.my_sip_transactions_modal_title)}
      >
        {t('dashboard_holding.transactions')}
      </Text>
      <Separator />
      {isVisible && <Transactions {...holding} />}
    </BottomSheetModal>
  );
}

function Transactions(holding: HoldingOrders) {
  const orders = useHoldingTransactions(holding);
  return (
    <QueryGate
      queries={[orders]}
      data={orders.rows}
      empty={<NoDataFound dynamicMessage="common.no_data_SIP" />}
    >
      {rows => (
        <PagedList
          list={orders}
          {...longListProps}
          style={styles.list}
          contentContainerStyle={styles.rows}
          data={rows}
          keyExtractor={(_, index) => `${index}`}
          renderItem={({ item, index }) => <TransactionItem item={item} index={index} />}
        />
      )}
    </QueryGate>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  rows: { paddingHorizontal: spacing.pageSpacing, paddingBottom: spacing.spacing20 },
});
