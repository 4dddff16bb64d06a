/*
 * Puts a chart, a period picker and category pills into the header of a transaction list, so that
 * they scroll with it. Rows and loading state arrive from the parent as pages and are passed on
 * whole; the header only reads them to decide what it shows. Choices go back to the parent through
 * onFilter, always as a complete filter.
 */
import type { ReactElement } from 'react';
import { Box } from '#/components/packages/Box';
import type { TransactionSection } from '../../format/sections';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useAppSelector } from '../../store/hooks';
import { type FilterEntry, Filters } from '../filters/Filters';
import { DEFAULT_FILTER, type SpendsFilterProps } from '../filters/spendsFilter';
import { TimeRangePicker } from '../filters/TimeRangePicker';
import { GradientBarContainer } from '../lists/GradientBarContainer';
import { Separator } from '../lists/Separator';
import type { Pages } from '../lists/usePagination';
import { AppLoader } from '../notices/AppLoader';
import { TransactionList } from './TransactionList';

interface AnalyserTransactionListProps extends SpendsFilterProps, Pages<TransactionSection> {
  /** Stands above the list, and scrolls with it. */
  chart?: ReactElement;
  /** The categories to choose from. */
  pills: FilterEntry[];
}

/** The chart of a period, and the transactions behind it. */
export function AnalyserTransactionList({
  chart,
  pills,
  filter,
  onFilter,
  ...pages
}: AnalyserTransactionListProps) {
  const { linkReferenceMap, bankMetaData } = useAppSelector(state => state.home);
  const { list } = pages;
  // The category is the key of a pill. It is looked up in pills to find the active index, and a
  // choice turns the index back into a key, so both steps must use the same array. A key that
  // isn't in it gives -1.
  const { category, range } = filter;
  // A list without rows that is still loading doesn't count as empty, so the pills stay in place
  // during a load.
  const isEmpty = !list.rows.length && !list.status.loading;
  // Without a chart, the first load shows a loader 200 high in its place. The pills disappear only
  // if the list is empty under the default category; under another one they stay, so that the
  // customer can leave a category without transactions.
  const listHeader = (
    <Box backgroundColor="NEUTRAL.900">
      {chart}
      {!chart && !list.rows.length && list.status.loading && (
        <Box height={200} alignItems="center" justifyContent="center">
          <AppLoader />
        </Box>
      )}
      <GradientBarContainer>
        <Box gap={16} paddingTop={24} paddingBottom={8}>
          <Box paddingHorizontal={16} gap={12} {...getTestIdProps(TestID.analyserTransactionHeaderView)}>
            <TimeRangePicker
              range={range}
              // A new period starts with all categories.
              onChange={next => onFilter({ ...DEFAULT_FILTER, range: next })}
              testId={TestID.analyserTransactionHeaderBtn}
            />
            <Separator />
          </Box>
          {(!isEmpty || category !== DEFAULT_FILTER.category) && (
            <Filters
              data={pills}
              activeIndex={pills.findIndex(({ key }) => key === category)}
              onChange={index => onFilter({ range, category: pills[index].key })}
              style={{ paddingHorizontal: 16 }}
            />
          )}
        </Box>
      </GradientBarContainer>
    </Box>
  );
  return (
    <Box flex={1} testID={TestID.spendsContainerList}>
      <TransactionList
        {...pages}
        header={listHeader}
        linkReferenceMap={linkReferenceMap}
        bankMetaData={bankMetaData}
        testId={TestID.spendsContainerTransactionsList}
      />
    </Box>
  );
}
