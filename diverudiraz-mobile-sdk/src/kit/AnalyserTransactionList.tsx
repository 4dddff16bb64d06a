import type { ReactElement } from 'react';
import { Box } from '#/components/packages/Box';
import type { TransactionSection } from '../format/sections';
import { getTestIdProps, TestID } from '../settings/testIds';
import { useAppSelector } from '../store/hooks';
import type { PagedList } from '../store/pagedList';
import { AppLoader } from './AppLoader';
import { type FilterEntry, Filters } from './Filters';
import { GradientBarContainer } from './GradientBarContainer';
import { Separator } from './Separator';
import { EVERYTHING, type SpendsTabProps } from './spendsFilter';
import { TimeRangePicker } from './TimeRangePicker';
import { TransactionList } from './TransactionList';

interface AnalyserTransactionListProps extends SpendsTabProps {
  list: PagedList<TransactionSection>;
  /** Stands above, and scrolls with the list. */
  chart?: ReactElement;
  /** The categories to choose from. */
  pills: FilterEntry[];
  /** Asks for the page after this one; -1 begins anew. */
  ask: (pageNumber: number) => void;
}

/** A chart of a period's money, and the transactions that it was drawn from. */
export function AnalyserTransactionList({
  list,
  chart,
  pills,
  filter,
  onFilter,
  ask,
}: AnalyserTransactionListProps) {
  const { linkReferenceMap, bankMetaData } = useAppSelector(state => state.home);
  const { category, range } = filter;
  const isEmpty = !list.rows.length && !list.status.loading;
  const top = (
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
              // Another period begins with everything.
              onChange={next => onFilter({ ...EVERYTHING, range: next })}
              testId={TestID.analyserTransactionHeaderBtn}
            />
            <Separator />
          </Box>
          {(!isEmpty || category !== EVERYTHING.category) && (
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
    <TransactionList
      list={list}
      header={top}
      linkReferenceMap={linkReferenceMap}
      bankMetaData={bankMetaData}
      onRefresh={() => ask(-1)}
      onNextPage={() => ask(list.pageNumber)}
    />
  );
}
