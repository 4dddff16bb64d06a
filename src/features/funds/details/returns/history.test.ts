import {
  type ChartPoint,
  calculateCombinedYAxisLabels,
  historyOf,
  historySince,
  monthMarks,
} from './history';

const prices = (...rows: [string, number][]) => rows.map(([priceDate, price]) => ({ priceDate, price }));
const shown = (points: ChartPoint[] = []) => points.map(({ day, normalizedValue }) => [day, normalizedValue]);

test('both lines start at 100 on their first common day, each day has one price, and gaps are bridged', () => {
  const history = historyOf({
    instrumentPrices: prices(['2026-01-03', 20], ['2026-01-03', 10], ['2026-01-04', 0], ['2026-01-05', 12]),
    benchmarkInstrumentPrices: prices(['2026-01-01', 50], ['2026-01-03', 200], ['2026-01-05', 300]),
  });
  expect(shown(history.fund)).toEqual([
    ['2026-01-03', 100],
    ['2026-01-05', 120],
  ]);
  expect(shown(history.benchmark)).toEqual([
    ['2026-01-03', 100],
    ['2026-01-05', 150],
  ]);
  expect(shown(historySince('2026-01-03', history).fund)).toEqual([['2026-01-05', 100]]);
});

test('a fund without a benchmark, and one without any price', () => {
  expect(historyOf({ instrumentPrices: prices(['2026-01-03', 20]) }).benchmark).toBeUndefined();
  expect(historyOf({ instrumentPrices: [], benchmarkInstrumentPrices: [] })).toEqual({
    fund: [],
    benchmark: [],
  });
});

const line = (...changes: number[]): ChartPoint[] =>
  changes.map((change, index) => ({ day: `2026-01-0${index + 1}`, value: 1, normalizedValue: 100 + change }));

test.each([
  ['both lines', line(0, -5, 23.7), line(0, -2, 10), { yMin: -10, yMax: 30, noOfTicks: 8 }],
  ['a steep line', line(0, 600), undefined, { yMin: 0, yMax: 600, noOfTicks: 10 }],
  ['a flat line', line(0, 0), undefined, { yMin: -10, yMax: 10, noOfTicks: 4 }],
  ['no line', [], [], { yMin: -10, yMax: 10, noOfTicks: 4 }],
])('the axis fits %s', (_, fund, benchmark, axis) => {
  expect(calculateCombinedYAxisLabels({ fund, benchmark })).toEqual(axis);
});

/** One point per month, starting in January 2020. */
const months = (count: number): ChartPoint[] =>
  Array.from({ length: count }, (_, index) => ({
    day: new Date(Date.UTC(2020, index, 15)).toISOString().slice(0, 10),
    value: 1,
    normalizedValue: 100,
  }));

test.each([
  [3, false, ['Jan 20', 'Feb 20', 'Mar 20']],
  [7, false, ['Feb 20', 'Mar 20', 'Apr 20', 'May 20', 'Jun 20', 'Jul 20']],
  [8, false, ['Jan 20', 'Mar 20', 'May 20', 'Jul 20', 'Aug 20']],
  [12, false, ['Jan 20', 'Mar 20', 'May 20', 'Jul 20', 'Sep 20', 'Dec 20']],
  [100, true, ['Jan 20', 'Sep 21', 'May 23', 'Jan 25', 'Sep 26', 'Apr 28']],
])('%d months', (count, isMax, labels) => {
  expect(monthMarks(months(count), isMax).map(({ label }) => label)).toEqual(labels);
});

test('a month of which only the end is visible leaves its label’s place to the next one', () => {
  const days = ['2020-01-31', '2020-02-03', '2020-02-28', '2020-03-02'];
  const points = days.map(day => ({ day, value: 1, normalizedValue: 100 }));
  expect(monthMarks(points, false).map(({ day }) => day)).toEqual(['2020-02-03', '2020-03-02']);
});
