import { investmentOverviewCardDataListType } from '#/core/constants';
import { isAndroid } from '#/platform/build';
import { getWindowSize } from '#/platform/window';

export interface TooltipRow {
  label: string;
  value?: string | number;
  /** The point's height on the chart's axis. Null where its line has no point. */
  normalizedValue?: number | null;
  blockColor: string;
}

interface TooltipBoxOptions {
  rows: TooltipRow[];
  pointX: number;
  y: (value: number) => number;
  containerWidth: number;
  chartHeight: number;
  formatLabel?: (label: string, value: TooltipRow['value']) => string;
}

/**
 * The visible length, in characters. Indian scripts also have combining marks, about half of which are above or below a
 * letter, and joiners, which are invisible.
 */
function lengthOf(text: string) {
  const visible = text.replace(/[\u200c\u200d]/g, '');
  return visible.length - (visible.match(/\p{M}/gu)?.length ?? 0) / 2;
}

/** The size of a chart's tooltip, and its position beside the highlighted point. */
export function tooltipBox({
  rows,
  pointX,
  y,
  containerWidth,
  chartHeight,
  formatLabel = (label, value) => `${label}: ${value}`,
}: TooltipBoxOptions) {
  const longest = Math.max(16, ...rows.map(({ label, value }) => lengthOf(formatLabel(label, value))));
  const width = (110 * longest) / 16;
  const contentHeight = 24 + 14 * rows.length;

  const heights = rows.flatMap(({ normalizedValue }) => (normalizedValue == null ? [] : y(normalizedValue)));
  const middle = heights.reduce((sum, height) => sum + height, 0) / (heights.length || 1);
  return {
    width,
    height: contentHeight + 10,
    left: tooltipLeft(width, pointX, containerWidth - pointX),
    top: contentHeight + middle > chartHeight - 20 ? chartHeight - contentHeight - 40 : middle,
  };
}

/** To the right of the point. If there isn't enough space, to its left, or else as far right as the chart goes. */
function tooltipLeft(width: number, leftSpace: number, rightSpace: number) {
  if (rightSpace > width + 20) return 10;
  return leftSpace > width + 10 ? -(width + 10) : rightSpace - width;
}

interface TouchArea {
  containerWidth: number;
  /** The space between the area's sides and the chart's outermost points. */
  offset: number;
  /** How many points the chart has. */
  size: number;
}

/** The index of the point nearest to a finger at `x`. */
export function nearestPoint(x: number, { containerWidth, offset, size }: TouchArea): number {
  const step = (containerWidth - 2 * offset) / size;
  const inside = Math.min(Math.max(x, offset), containerWidth - offset);
  return Math.min(Math.round((inside - offset) / step), size - 1);
}

/** The tooltip's position on the card of the bank balance or of the holdings. It must not cover the gain. */
export function getBankBalanceTooltipAlignment(isHoldings: boolean, cardType?: string) {
  const { width, height } = getWindowSize();
  const isGainCard = isHoldings && cardType === investmentOverviewCardDataListType.GAIN;
  const lift = isGainCard ? (isAndroid ? 105 : 83) : 0;
  return {
    arrowMarginLeft: (isHoldings ? 0.065 : 0.15) * Math.round(width),
    tooltipMargin: (isAndroid ? 0 : 12) + lift,
    verticalOffset: (isAndroid ? 0.065 * Math.round(height) : -2) - lift,
  };
}
