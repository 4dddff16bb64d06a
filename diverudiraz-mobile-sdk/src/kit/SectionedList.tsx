import type { ReactElement } from 'react';
import { RefreshControl, SectionList } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useLook } from '#/components/packages/theme';
import type { Transaction, TransactionSection } from '../format/sections';
import { getTestIdProps, TestID } from '../settings/testIds';
import { useTranslations } from '../store/hooks';
import type { PagedList } from '../store/pagedList';
import { ListFooter } from './ListFooter';
import { Message } from './Message';
import { Separator } from './Separator';
import { TransactionCardShimmer } from './TransactionCardShimmer';

interface SectionedListProps<Row extends Transaction> {
  list: PagedList<TransactionSection<Row>>;
  /** `index`: in its section. */
  renderRow: (row: Row, index: number) => ReactElement;
  /** Scrolls with the rows. */
  header?: ReactElement;
  /** When there is really nothing. */
  empty: ReactElement;
  /** Begins anew. */
  onRefresh: () => void;
  /** Asks for the page after the last one that came. */
  onNextPage: () => void;
  extraData?: unknown;
  testId?: string;
}

/** Transactions by day. It asks for the next page by itself, and says whether there is one. */
export function SectionedList<Row extends Transaction>({
  list,
  renderRow,
  header,
  empty,
  onRefresh,
  onNextPage,
  extraData,
  testId = TestID.transactionList,
}: SectionedListProps<Row>) {
  const { apiErrorTitle, apiErrorDesc, retry } = useTranslations();
  const { NEUTRAL } = useLook().theme.colors;
  const { rows, hasNext, pageNumber, status } = list;
  const goOn = () => {
    if (pageNumber >= 0 && hasNext && !status.loading && !status.error) onNextPage();
  };
  const nothing = () => {
    if (status.error)
      return (
        <Message title={apiErrorTitle} description={apiErrorDesc} buttonLabel={retry} onPress={onRefresh} />
      );
    return pageNumber < 0 || status.loading ? <TransactionCardShimmer /> : empty;
  };
  return (
    <SectionList
      sections={rows}
      extraData={extraData}
      testID={testId}
      keyExtractor={({ txnId }, index) => `${txnId}${index}`}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled
      contentContainerStyle={{ flexGrow: 1 }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} tintColor={NEUTRAL[900]} />}
      onEndReachedThreshold={0.01}
      onEndReached={goOn}
      ListHeaderComponent={header}
      ListEmptyComponent={nothing()}
      ListFooterComponent={
        rows.length ? (
          <ListFooter hasNext={hasNext} hasFailed={status.error} onRetry={onNextPage} />
        ) : undefined
      }
      ItemSeparatorComponent={RowSeparator}
      renderSectionHeader={({ section }) => (
        <Box height={36} justifyContent="center" paddingLeft={16} backgroundColor="SHADES.DEFAULT">
          <Text
            font="semibold"
            size="overline"
            color="NEUTRAL.500"
            {...getTestIdProps(`${TestID.transactionDate}_${rows.indexOf(section as never) + 1}`)}
          >
            {` ${section.title.toUpperCase()}`}
          </Text>
        </Box>
      )}
      renderItem={({ item, index }) => renderRow(item, index)}
    />
  );
}

const RowSeparator = () => <Separator style={{ marginHorizontal: 16, marginVertical: 4 }} />;
