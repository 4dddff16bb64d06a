import { getImprovedValuesForGraphs, getPercentage } from './numbers';

/** What came in and went out in a month. */
interface MonthlySpends {
  monthNo: number;
  credit: number;
  debit: number;
}

/** The data of a bar chart: the bars of each month, and the ticks of the y-axis. Without months there is no chart. */
export function getYAxisData(rows: MonthlySpends[]) {
  if (!rows.length) return undefined;
  const max = Math.max(...rows.flatMap(({ credit, debit }) => [credit, debit]));
  return {
    barChartListData: rows,
    creditList: rows.map(({ credit, monthNo }) => ({ value: credit, label: monthNo })),
    debitList: rows.map(({ debit, monthNo }) => ({ value: debit, label: monthNo })),
    yAxisList: [0, ...[4, 3, 2, 1].map(divisor => (max / divisor).toFixed(2))],
    totalMax: getImprovedValuesForGraphs(max),
  };
}

interface Legend {
  key: string;
  /** Its share in per cent, with two decimals. */
  value: string;
  color?: string;
}

export const getLegends = (
  colors: { key: string; color?: string }[],
  items: { type: string; value: number }[],
  total: number,
): Legend[] =>
  items.map(({ type, value }) => ({
    key: type,
    value: getPercentage(value, total).toFixed(2),
    color: colors.find(({ key }) => key === type)?.color,
  }));
