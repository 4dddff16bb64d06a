/*
 * Draws shares as one segmented bar and repeats each share in a legend with its colour and
 * percentage. Colours are settled first, then joined with the data into segments, from which both
 * the bar and the legend are drawn, so the two can't disagree. The legend either wraps its entries
 * with separators between them or gives each a full row.
 */
import { StyleSheet } from 'react-native';
import { StackedBar } from '#/components/charts/StackedBar';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { type ColorName, colors } from '#/components/global/theme/colors';
import { lineWidth, scale } from '#/components/global/theme/scale';
import { defaultTheme } from '#/components/global/theme/theme';
import { shorthandFormatter } from '#/core/money/money';
import type { Share } from './shares';

const ids = testIds.dashboardFlow.analyticsTab;

export interface LabelColor {
  label: string;
  labelColor: ColorName;
}

interface HStackedBarChartProps {
  data: Share[];
  title?: string;
  showOneLabelInRow?: boolean;
  /** Only used if there is a colour for every label. Otherwise, the chart has the theme's colours. */
  chartColors?: readonly LabelColor[];
  /**
   * If set, test IDs depend only on the position; otherwise they also contain the title and the
   * label.
   */
  testIDKey?: string;
}

/** A bar divided in proportion to the weights, with a legend. */
export function HStackedBarChart({
  data,
  title = '',
  showOneLabelInRow = false,
  chartColors = [],
  testIDKey,
}: HStackedBarChartProps) {
  // No shares means no chart at all, not an empty bar with a legend.
  if (!data.length) return null;
  // Compares labels without regard to case. A share without a colour adds nothing to the result,
  // because flatMap drops the empty array. The order follows the data, so the colour at index i
  // belongs to the share at index i.
  const matching = data.flatMap(
    ({ label }) => chartColors.find(color => color.label.toLowerCase() === label.toLowerCase()) ?? [],
  );
  // All or nothing: three shares with only two matching colours use the theme's colours for all
  // three, so the two sets are never mixed.
  const palette =
    matching.length === data.length
      ? matching.map(({ labelColor }) => colors[labelColor])
      : defaultTheme.colorArrays.chartColors;
  // The label becomes the key, here and in the legend, so labels must be unique within the data.
  const segments = data.map((share, i) => ({ ...share, key: share.label, color: palette[i] }));

  // With the key 'asset', the second dot is asset_dot_1. Without a key, the title 'My Funds' and
  // the label 'Large Cap' end the ID with my_funds_large_cap_1.
  const idOf = (part: 'dot' | 'label' | 'value', label: string, i: number) =>
    testID(
      testIDKey
        ? `${testIDKey}_${part}_${i}`
        : `${ids[`dashboard_flow_analytics_${part}`]}${title}_${label}_${i}`
            .toLowerCase()
            .replaceAll(' ', '_'),
    );

  return (
    <Box overflow="hidden" {...testID(`${testIDKey ?? ids.dashboard_flow_analytics_label}_chartWrapper`)}>
      <StackedBar segments={segments} height={scale(10)} radius={scale(4)} />
      <Box style={showOneLabelInRow ? styles.column : styles.flow}>
        {segments.map(({ label, value, color }, i) => (
          <Box key={label} style={[styles.entry, showOneLabelInRow && styles.wide]}>
            {!showOneLabelInRow && <Box style={styles.line} />}
            <Box style={[styles.dot, { backgroundColor: color }]} {...idOf('dot', label, i)} />
            <Text
              variant="text12"
              color="darkGrayText"
              style={showOneLabelInRow ? styles.fill : styles.label}
              {...idOf('label', label, i)}
            >
              {label}
            </Text>
            <Text variant="text12SB" color="primaryText" {...idOf('value', label, i)}>
              {shorthandFormatter(value)}%
            </Text>
          </Box>
        ))}
      </Box>
    </Box>
  );
}

/**
 * The shift of 21 covers the separator's two margins of 10 and its thin line. It works together
 * with the hidden overflow of the outer box; if the separator's size changes, the shift must
 * change too.
 */
const styles = StyleSheet.create({
  // Hides the separator before the first entry of each row, by moving it over the edge.
  flow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: scale(12),
    marginLeft: -scale(21),
    rowGap: scale(8),
  },
  column: { marginTop: scale(12), gap: scale(10) },
  entry: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  wide: { width: '100%' },
  line: {
    width: lineWidth,
    height: scale(12),
    marginHorizontal: scale(10),
    backgroundColor: colors.grayBorder,
  },
  dot: { width: scale(10), height: scale(10), borderRadius: scale(5), marginRight: scale(6) },
  label: { flexShrink: 1, marginRight: scale(6) },
  fill: { flex: 1, marginRight: scale(6) },
});
