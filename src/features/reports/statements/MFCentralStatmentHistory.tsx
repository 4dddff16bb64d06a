import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageHeader } from '#/components/global/bars/PageHeader';
import DashedLine from '#/components/global/layout/DashedLine';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Message } from '#/components/global/notices/Message';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { downloadHistoryFilter } from '#/components/global/text/downloadHistory';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { FilterIcon, NoDataIcon } from '#/icons';
import { FlatList } from '#/platform/lists';
import { useEarlierStatements } from './history';
import { SortDownloadHistoryModal } from './SortDownloadHistoryModal';
import { StatementHistoryCard } from './StatementHistoryCard';
import { MFCentralDownloadSuccessModal, MFCentralErrorModal } from './StatementSheets';
import { useReopenStatement } from './useReopenStatement';

const ids = testIds.reportsFlow.reportCapitalGain;

/** With this many statements, sorting becomes useful. */
const WORTH_SORTING = 10;

/** The statements that the customer has requested from MF Central, to open them again. */
export function MFCentralStatmentHistory() {
  const { t } = useTranslation();
  const history = useEarlierStatements();
  const [isSorting, setIsSorting] = useState(false);
  // All orders chosen so far: within the same year, statements stay in the order that was chosen before.
  const [orders, setOrders] = useState<number[]>([]);
  const { openingId, open, failure, close } = useReopenStatement();
  const canSort = (history.statements?.length ?? 0) >= WORTH_SORTING;
  return (
    <>
      <ScreenFrame
        isList
        header={
          <PageHeader
            title={t('reports.download_history')}
            suffix={
              canSort && <FilterIcon color={colors.whiteText} accessibilityLabel={t('dashboard.sort_by')} />
            }
            onPressSuffix={canSort ? () => setIsSorting(true) : undefined}
          />
        }
      >
        <QueryGate queries={[history]} data={history.statements} empty={<NoData />}>
          {statements => (
            <FlatList
              data={orders.reduce((sorted, order) => downloadHistoryFilter(order, sorted), statements)}
              keyExtractor={({ clientRefNo }) => clientRefNo}
              contentContainerStyle={styles.list}
              ListHeaderComponent={
                <Text variant="text14" color="greyText" {...testID(ids.statment_history_screen_desc)}>
                  {t('reports.history_desc')}
                </Text>
              }
              renderItem={({ item }) => (
                <>
                  <StatementHistoryCard
                    item={item}
                    isOpening={item.clientRefNo === openingId}
                    onPressItem={open}
                  />
                  {item.currentFinancialYear && statements.length > 1 && <DashedLine />}
                </>
              )}
            />
          )}
        </QueryGate>
      </ScreenFrame>
      <SortDownloadHistoryModal
        isVisible={isSorting}
        onApply={chosen => {
          setOrders([...orders, chosen]);
          setIsSorting(false);
        }}
        onClose={() => setIsSorting(false)}
      />
      <MFCentralDownloadSuccessModal status={failure?.status} period={failure?.period} onClose={close} />
      <MFCentralErrorModal reason={failure?.reason} onClose={close} />
    </>
  );
}

function NoData() {
  const { t } = useTranslation();
  return (
    <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal="pageSpacing">
      <Message
        picture={<NoDataIcon {...testID(ids.statement_history_list_nodata_image)} />}
        title={t('common.no_records')}
        titleKey={ids.statement_history_list_nodata_title}
        text={t('common.no_downloaded_reports')}
        textKey={ids.statement_history_list_nodata_desc}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ list: { gap: scale(12), padding: spacing.pageSpacing } });
