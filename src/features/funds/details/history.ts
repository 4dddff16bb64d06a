import type { FundPriceHistory, PricePoint } from '#/bank/funds/fundQueries';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates';

export interface ChartPoint {
  /** "2026-03-31": days compare as texts do. */
  day: string;
  value: number;
  /** The price where the first one shown is 100. */
  normalizedValue: number;
  /** The day that the price is of, where that is an earlier one. */
  asOnDate?: string;
}

export interface ChartHistory {
  fund: ChartPoint[];
  /** Undefined where the bank knows of no benchmark. */
  benchmark?: ChartPoint[];
}

/** Thousands of dates: only one with a time needs to be read to know its day in India. */
const dayOf = (date: string) =>
  date.length === 10 ? date : formatDateWithCustomFormat(date, dateFormats.YYYY_MM_DD);

/** One price a day, in order. The last one counts; days without a price are left out. */
function pointsOf(prices: PricePoint[]): ChartPoint[] {
  const byDay = new Map<string, ChartPoint>();
  for (const { price, priceDate, asOnDate } of prices) {
    const day = dayOf(priceDate);
    const earlier = byDay.get(day)?.asOnDate;
    if (day) byDay.set(day, { day, value: price, normalizedValue: price, asOnDate: earlier ?? asOnDate });
  }
  return normalizeIndexData(
    [...byDay.values()].filter(({ value }) => value).sort((a, b) => (a.day < b.day ? -1 : 1)),
  );
}

/** Lines of different heights can be compared when each of them starts at 100. */
export function normalizeIndexData(points: ChartPoint[]): ChartPoint[] {
  const base = points[0]?.value / 100;
  return points.map(point => ({ ...point, normalizedValue: point.value / base }));
}

/** All of them, where none is as late as that. */
function startingAt(day: string, points: ChartPoint[]) {
  const first = points.findIndex(point => point.day >= day);
  return first > 0 ? points.slice(first) : points;
}

/** The fund's and the benchmark's prices from the first day that both have. */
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

/** What follows a day, starting at 100 again. */
export function historySince(day: string | undefined, { fund, benchmark }: ChartHistory): ChartHistory {
  if (!day) return { fund, benchmark };
  const after = (points: ChartPoint[]) => normalizeIndexData(points.filter(point => point.day > day));
  return { fund: after(fund), benchmark: benchmark && after(benchmark) };
}

/** The step between two lines of the grid, in round numbers. */
export function roundInterval(step: number, base = 5) {
  if (step <= 0) return 0;
  const unit = step > 20 ? 10 : base;
  return Math.ceil(step / unit) * unit;
}

/** The ends of the axis and the lines between them, in per cent of change. */
export function calculateCombinedYAxisLabels({ fund, benchmark = [] }: ChartHistory, count = 10) {
  let low = Number.POSITIVE_INFINITY;
  let high = Number.NEGATIVE_INFINITY;
  for (const { normalizedValue } of [...fund, ...benchmark]) {
    // Binary fractions would put 110 a hair above itself.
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

/** The months named under the chart, six at most, each with its first day there. */
export function monthMarks(points: ChartPoint[], isMax: boolean) {
  const days = points.map(({ day }) => day);
  const months = days.filter((day, place) => day.slice(0, 7) !== days[place - 1]?.slice(0, 7));
  const count = months.length;
  const step = count < 6 ? 1 : Math.round(isMax ? count / 5 : (count + 1) / 6);
  const chosen = months.filter((_, place) => place % step === 0 || place === count - 1);
  // A name takes an eighth of the width.
  const room = (Date.parse(days[days.length - 1]) - Date.parse(days[0])) / 8;
  const isFree = (day: string, next?: string) => !next || Date.parse(next) - Date.parse(day) >= room;
  const named = chosen.filter((day, place) => isFree(day, chosen[place + 1]));
  return named.slice(named.length > 6 ? 1 : 0).map(day => ({
    day,
    label: formatDateWithCustomFormat(day, dateFormats.MMMYY_SPACE),
  }));
}
