import { useState } from 'react';
import { Box } from '#/components/packages/Box';
import { useOnChange } from '#/core/hooks/useOnChange';
import { getLegends } from '../format/charts';
import { getSpendAnalyzerMonthNo } from '../format/months';
import { getTransactionFilters } from '../kit/charts/analyserColors';
import { LegendedChart } from '../kit/charts/LegendedChart';
import { Legends } from '../kit/charts/Legends';
import { PieCharts } from '../kit/charts/PieCharts';
import { SplitCategoryBottomSheet } from '../kit/charts/SplitCategoryBottomSheet';
import { categoryType, DEFAULT_FILTER, type SpendsTabProps } from '../kit/filters/spendsFilter';
import { useLoadedList } from '../kit/lists/useLoadedList';
import { AnalyserTransactionList } from '../kit/transactions/AnalyserTransactionList';
import { TestID } from '../settings/testIds';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';
import {
  getSpendAnalyserDataSplit,
  resetSplitAnalyserData,
  resetSplitTransactions,
} from '../store/spendAnalyser';

/** What the money of a period was spent on. */
export function SpendAnalyserSplit({ filter, onFilter, late }: SpendsTabProps) {
  const dispatch = useAppDispatch();
  const { categories } = useTranslations();
  const { pieChartData, splitTransactions } = useAppSelector(state => state.spendAnalyser);
  const { pieChartListData, totalSpends } = pieChartData;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { category, range } = filter;

  useOnChange(range, () => void dispatch(resetSplitAnalyserData()));
  const pages = useLoadedList(splitTransactions, {
    request: ({ pageNumber }) =>
      getSpendAnalyserDataSplit({
        ...getSpendAnalyzerMonthNo(range),
        categoryType: categoryType(filter),
        pageNumber,
      }),
    query: { category, range },
    late,
    reset: resetSplitTransactions,
  });

  const pills = getTransactionFilters(false, pieChartListData);
  const legends = getLegends(pills, pieChartListData, totalSpends);
  const slices = pieChartListData.map(({ type, value }, index) => ({
    key: type,
    value,
    color: pills[index + 1].color,
  }));
  const chart = (
    <Box paddingVertical={20}>
      <LegendedChart legends={<Legends data={legends} onPress={() => setIsSheetOpen(true)} />}>
        <PieCharts
          pieData={slices}
          chosen={category === DEFAULT_FILTER.category ? undefined : category}
          size={160}
          innerRadius={50}
          showLabel={false}
          testID={TestID.spendsPieChart}
        />
      </LegendedChart>
    </Box>
  );
  return (
    <>
      <AnalyserTransactionList
        filter={filter}
        onFilter={onFilter}
        {...pages}
        chart={slices.length ? chart : undefined}
        pills={pills}
      />
      <SplitCategoryBottomSheet
        title={categories}
        options={legends}
        listData={slices}
        visible={isSheetOpen}
        dismiss={() => setIsSheetOpen(false)}
      />
    </>
  );
}
