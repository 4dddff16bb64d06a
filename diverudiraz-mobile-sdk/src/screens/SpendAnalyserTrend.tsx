import { Box } from '#/components/packages/Box';
import { useOnChange } from '#/core/hooks/useOnChange';
import { getSpendAnalyzerMonthNo } from '../format/months';
import { getBackgroundColor, getTransactionFilters } from '../kit/charts/analyserColors';
import { BarGraph } from '../kit/charts/BarGraph';
import { categoryType, DEFAULT_FILTER, type SpendsTabProps } from '../kit/filters/spendsFilter';
import { AnalyserTransactionList } from '../kit/transactions/AnalyserTransactionList';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { getSpendAnalyseTrendsData, resetTrendAnalyserData } from '../store/spendAnalyser';

/** Income and spending, month by month. */
export function SpendAnalyserTrend({ filter, onFilter }: SpendsTabProps) {
  const dispatch = useAppDispatch();
  const { spendsData, trendTransactions } = useAppSelector(state => state.spendAnalyser);
  const { category, range } = filter;

  const loadPageAfter = (pageNumber: number) => {
    const months = getSpendAnalyzerMonthNo(range);
    const kind = categoryType(filter).toUpperCase();
    dispatch(getSpendAnalyseTrendsData({ ...months, categoryType: kind, pageNumber }));
  };
  const reload = () => {
    dispatch(resetTrendAnalyserData());
    loadPageAfter(-1);
  };
  useOnChange(`${category} ${range}`, reload);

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
      list={trendTransactions}
      chart={chart}
      pills={getTransactionFilters(true)}
      onRefresh={reload}
      onNextPage={() => loadPageAfter(trendTransactions.pageNumber)}
    />
  );
}
