export interface TooltipRow {
  label: string;
  value?: string | number;
  /** The point's place on the chart's axis; null where its line has no point. */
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

/** The size of a chart's tooltip, and its place beside the highlighted point. */
export function tooltipBox({
  rows,
  pointX,
  y,
  containerWidth,
  chartHeight,
  formatLabel = (label, value) => `${label}: ${value}`,
}: TooltipBoxOptions) {
  const longest = Math.max(16, ...rows.map(({ label, value }) => formatLabel(label, value).length));
  const width = (110 * longest) / 16;
  const content = 24 + 14 * rows.length;

  const heights = rows.flatMap(({ normalizedValue }) => (normalizedValue == null ? [] : y(normalizedValue)));
  const middle = heights.reduce((sum, height) => sum + height, 0) / (heights.length || 1);
  return {
    width,
    height: content + 10,
    // On the left of the point it still keeps inside the chart.
    left: containerWidth - pointX > width + 20 ? 10 : Math.max(-(width + 10), -pointX),
    top: content + middle > chartHeight - 20 ? chartHeight - content - 40 : middle,
  };
}

interface TouchArea {
  containerWidth: number;
  /** The room between the area's sides and the chart's outermost points. */
  offset: number;
  /** How many points the chart has. */
  size: number;
}

/** The index of the point that a finger at `x` means. */
export function pointAt(x: number, { containerWidth, offset, size }: TouchArea): number {
  const step = (containerWidth - 2 * offset) / size;
  const inside = Math.min(Math.max(x, offset), containerWidth - offset);
  return Math.min(Math.round((inside - offset) / step), size - 1);
}
