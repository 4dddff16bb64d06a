/*
 * Renders paginated transactions in sections with sticky headings. The caller supplies the pages
 * and the look of a row, while usePagination turns the pages into the properties for refreshing,
 * loading further pages, placeholders and the footer. Row keys join the transaction id and its
 * index, so an id that occurs twice in a section still gives two keys: T1 at 0 and 1 becomes T10
 * and T11.
 */
import type { ReactElement } from 'react';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { SectionList } from '#/platform/lists';
import type { Transaction, TransactionSection } from '../../format/sections';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { TransactionCardShimmer } from '../transactions/TransactionCardShimmer';
import { Separator } from './Separator';
import { type Pages, usePagination } from './usePagination';

interface SectionedListProps<Row extends Transaction> extends Pages<TransactionSection<Row>> {
  /** `index` counts within the section. */
  renderRow: (row: Row, index: number) => ReactElement;
  /** Scrolls with the rows. */
  header?: ReactElement;
  /** Shown if the list has loaded and is empty. */
  empty: ReactElement;
  extraData?: unknown;
  testId?: string;
}

/** Transactions by day. */
export function SectionedList<Row extends Transaction>({
  renderRow,
  header,
  empty,
  extraData,
  testId = TestID.transactionList,
  ...pages
}: SectionedListProps<Row>) {
  // Each entry here is a whole section, not a transaction. The headings' test ids number the
  // sections from 1 by looking each one up in this same array.
  const { rows } = pages.list;
  const paging = usePagination(pages, { shimmer: <TransactionCardShimmer />, empty });
  return (
    <SectionList
      {...paging}
      sections={rows}
      extraData={extraData}
      testID={testId}
      keyExtractor={({ txnId }, index) => `${txnId}${index}`}
      stickySectionHeadersEnabled
      ListHeaderComponent={header}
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
