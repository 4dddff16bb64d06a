import type { FundPriceHistory, PricePoint } from '#/bank/funds/fundQueries';
import { dateFormats } from '#/core/constants';
import { dayInIndia, formatDateWithCustomFormat } from '#/core/dates/dates';

export interface ChartPoint {
  /** "2026-03-31". In this format, days can be compared as texts. */
  day: string;
  value: number;
  /** The price relative to the first one shown, which is 100. */
  normalizedValue: number;
  /** Set if the price is from an earlier day. */
  asOnDate?: string;
}

export interface ChartHistory {
  fund: ChartPoint[];
  /** Undefined if the bank has no benchmark. */
  benchmark?: ChartPoint[];
}

/** One price for each day, in order. If there are several, the last one counts. Days without a price are left out. */
function pointsOf(prices: PricePoint[]): ChartPoint[] {
  const byDay = new Map<string, ChartPoint>();
  for (const { price, priceDate, asOnDate } of prices) {
    const day = dayInIndia(priceDate);
    const earlier = byDay.get(day)?.asOnDate;
    if (day) byDay.set(day, { day, value: price, normalizedValue: price, asOnDate: earlier ?? asOnDate });
  }
  return normalizeIndexData(
    [...byDay.values()].filter(({ value }) => value).sort((a, b) => (a.day < b.day ? -1 : 1)),
  );
}

/** Scales a line so that it starts at 100. Lines of different heights can then be compared. */
export function normalizeIndexData(points: ChartPoint[]): ChartPoint[] {
  const base = points[0]?.value / 100;
  return points.map(point => ({ ...point, normalizedValue: point.value / base }));
}

/** The points from a day on, or all points if there are none. */
function startingAt(day: string, points: ChartPoint[]) {
  const first = points.findIndex(point => point.day >= day);
  return first > 0 ? points.slice(first) : points;
}

/** The prices of fund and benchmark, from the first day that both have. */
export function historyOf({
  instrumentPrices = [],
  benchmarkInstrumentPrices,
}: FundPriceHistory): ChartHistory {
  const fund = pointsOf(instrumentPrices);
  const benchmark = benchmarkInstrumentPrices && pointsOf(benchmarkInstrumentPrices);
  if (!fund.length || !benchmark?.length) return { fund, benchmark };
  const [, start] = [fund[0].day, benchmark[0].day].sort();
  return {
    fund: normalizeIndexData(startingAt(start, fund)),
    benchmark: normalizeIndexData(startingAt(start, benchmark)),
  };
}

/** The part of the history after a day. It starts at 100 again. */
export function historySince(day: string | undefined, { fund, benchmark }: ChartHistory): ChartHistory {
  if (!day) return { fund, benchmark };
  const after = (points: ChartPoint[]) => normalizeIndexData(points.filter(point => point.day > day));
  return { fund: after(fund), benchmark: benchmark && after(benchmark) };
}

/** A round distance between two grid lines. */
export function roundInterval(step: number, base = 5) {
  if (step <= 0) return 0;
  const unit = step > 20 ? 10 : base;
  return Math.ceil(step / unit) * unit;
}

/** The range of the vertical axis and its grid lines, in per cent of change. */
export function calculateCombinedYAxisLabels({ fund, benchmark = [] }: ChartHistory, count = 10) {
  let low = Number.POSITIVE_INFINITY;
  let high = Number.NEGATIVE_INFINITY;
  for (const { normalizedValue } of [...fund, ...benchmark]) {
    // Without rounding, 110 would be slightly more than 110.
    const change = Math.round((normalizedValue - 100) * 10_000) / 10_000;
    low = Math.min(low, change);
    high = Math.max(high, change);
  }
  if (!(low < high)) return { yMin: -10, yMax: 10, noOfTicks: 4 };
  const unit = high - low > 500 ? 100 : 10;
  const yMin = Math.floor(low / unit) * unit;
  const yMax = Math.ceil(high / unit) * unit;
  const interval = roundInterval(Math.ceil((yMax - yMin) / count));
  return { yMin, yMax, noOfTicks: Math.round((yMax - yMin) / interval) };
}

/** The labels below the chart: up to six months, each with its first day in the data. */
export function monthMarks(points: ChartPoint[], isMax: boolean) {
  const days = points.map(({ day }) => day);
  const months = days.filter((day, index) => day.slice(0, 7) !== days[index - 1]?.slice(0, 7));
  const count = months.length;
  const step = count < 6 ? 1 : Math.round(isMax ? count / 5 : (count + 1) / 6);
  const chosen = months.filter((_, index) => index % step === 0 || index === count - 1);
  // A label takes an eighth of the width.
  const minGap = (Date.parse(days[days.length - 1]) - Date.parse(days[0])) / 8;
  const hasSpace = (day: string, next?: string) => !next || Date.parse(next) - Date.parse(day) >= minGap;
  const labelled = chosen.filter((day, index) => hasSpace(day, chosen[index + 1]));
  return labelled.slice(labelled.length > 6 ? 1 : 0).map(day => ({
    day,
    label: formatDateWithCustomFormat(day, dateFormats.MMMYY_SPACE),
  }));
}
