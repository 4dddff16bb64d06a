import { Box } from '#/components/packages/Box';
import { getSpendAnalyzerMonthNo } from '../format/months';
import { getBackgroundColor, getTransactionFilters } from '../kit/charts/analyserColors';
import { BarGraph } from '../kit/charts/BarGraph';
import { categoryType, DEFAULT_FILTER, type SpendsTabProps } from '../kit/filters/spendsFilter';
import { useLoadedList } from '../kit/lists/useLoadedList';
import { AnalyserTransactionList } from '../kit/transactions/AnalyserTransactionList';
import { useAppSelector } from '../store/hooks';
import { getSpendAnalyseTrendsData, resetTrendAnalyserData } from '../store/spendAnalyser';

/** Income and spending, month by month. */
export function SpendAnalyserTrend({ filter, onFilter, late }: SpendsTabProps) {
  const { spendsData, trendTransactions } = useAppSelector(state => state.spendAnalyser);
  const { category, range } = filter;

  const pages = useLoadedList(trendTransactions, {
    request: ({ pageNumber }) =>
      getSpendAnalyseTrendsData({
        ...getSpendAnalyzerMonthNo(range),
        categoryType: categoryType(filter).toUpperCase(),
        pageNumber,
      }),
    query: { category, range },
    late,
    reset: resetTrendAnalyserData,
  });

  const bars = (['CREDIT', 'DEBIT'] as const)
    .filter(kind => category === DEFAULT_FILTER.category || category.toUpperCase() === kind)
    .map(kind => ({
      values:
        (kind === 'CREDIT' ? spendsData?.creditList : spendsData?.debitList)?.map(one => one.value) ?? [],
      color: getBackgroundColor(kind),
    }));
  const chart = spendsData?.totalMax ? (
    <Box paddingVertical={12}>
      <BarGraph
        barData={bars}
        xAxisData={spendsData.barChartListData.map(({ monthNo }) => monthNo)}
        totalMax={spendsData.totalMax}
      />
    </Box>
  ) : undefined;
  return (
    <AnalyserTransactionList
      filter={filter}
      onFilter={onFilter}
      {...pages}
      chart={chart}
      pills={getTransactionFilters(true)}
    />
  );
}
