import { getBankBalanceTooltipAlignment, nearestPoint, type TooltipRow, tooltipBox } from './tooltipBox';

test.each([
  ['left of the plot', 3, 0],
  ['half a step', 40, 2],
  ['less than half a step', 34, 1],
  ['the last step and a half', 361, 34],
  ['right of the plot', 399, 34],
])('a finger at %s selects the nearest point', (_, x, index) => {
  expect(nearestPoint(x, { containerWidth: 400, offset: 25, size: 35 })).toBe(index);
});

const row = (normalizedValue: number | null, label = 'Fund'): TooltipRow => ({
  label,
  value: '1.00',
  normalizedValue,
  blockColor: 'blue',
});
const around = { pointX: 100, y: (value: number) => 200 - value, containerWidth: 400, chartHeight: 260 };

test.each([
  ['no rows', { rows: [] }, { width: 110, height: 34, left: 10, top: 0 }],
  ['at the mean height', { rows: [row(150), row(130)] }, { height: 62, top: 60 }],
  ['a line without a point here only adds a row', { rows: [row(150), row(null)] }, { height: 62, top: 50 }],
  ['too near the bottom', { rows: [row(10)], chartHeight: 240 }, { top: 162 }],
  ['too near the right edge', { rows: [row(10)], pointX: 280 }, { left: -120 }],
  ['no room on either side', { rows: [row(10)], containerWidth: 200 }, { left: -10 }],
  ['a short name with many combining marks', { rows: [row(10, 'பெஞ்ச்மார்க்')] }, { width: 110 }],
  ['a name with a joiner', { rows: [row(10, `${'x'.repeat(13)}\u200c${'x'.repeat(13)}`)] }, { width: 220 }],
  ['a long name', { rows: [row(10, 'x'.repeat(26))] }, { width: 220 }],
])('a tooltip: %s', (_, given, box) => {
  expect(tooltipBox({ ...around, ...given })).toMatchObject(box);
});

test.each([
  [false, 'GAIN', { arrowMarginLeft: 66, tooltipMargin: 12, verticalOffset: -2 }],
  [true, 'XIRR', { arrowMarginLeft: 28.6, tooltipMargin: 12, verticalOffset: -2 }],
  [true, 'GAIN', { arrowMarginLeft: 28.6, tooltipMargin: 95, verticalOffset: -85 }],
])('on an iPhone, for holdings: %s, for %s', (isHoldings, cardType, place) => {
  expect(getBankBalanceTooltipAlignment(isHoldings, cardType)).toEqual(place);
});
