/*
 * Shows allocations as a list of names beside a donut, both drawn from the same slices so that
 * colours and order agree. slicesOf prepares the slices from the allocations and the limit. The
 * one piece of state is the selected name: rows and slices both change it through `toggle`, and
 * both read it to tint a row or to fade the other slices. A title only adds a band and padding
 * around the same chart.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Donut } from '#/components/charts/Donut';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { SectionHeader } from './SectionHeader';
import { type Allocation, slicesOf } from './slices';

const ids = testIds.fundDetailsFlow.fund_detail_scheme_details;

/**
 * Used for width and height alike, which keeps the ring round.
 */
const SIZE = scale(130);

interface PieAllocationsChartProps {
  /** Shown on a band above the chart. */
  title?: string;
  /**
   * Names have to differ, as they serve as React keys, as keys of the donut and as the selection.
   * Two entries with one name would be highlighted together.
   */
  allocations: Allocation[];
  /** How many entries get a slice of their own. */
  showMax?: number;
  /** The prefix of the test identifiers. */
  testIDKey: string;
}

/** A pie chart with a legend. A press on a slice or its name highlights it. */
export function PieAllocationsChart({ title, allocations, showMax, testIDKey }: PieAllocationsChartProps) {
  // Undefined means that nothing is selected, and then no slice is faded.
  const [selected, setSelected] = useState<string>();
  const slices = slicesOf(allocations, showMax);
  // At most one name is selected. Pressing "Debt" selects it, pressing "Equity" next moves the
  // selection, and pressing "Equity" again clears it.
  const toggle = (name: string) => setSelected(name === selected ? undefined : name);
  // Built ahead of the title check so that both returns can use it. A percentage of 0 shows the
  // placeholder in the list, not "0%". With "Debt" selected its slice keeps an opacity of 1 and
  // the others drop to 0.2.
  const chart = (
    <Box flexDirection="row" alignItems="center" gap={12}>
      <Box flex={1}>
        {slices.map(({ name, percentage, color }, index) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="radio"
            aria-checked={name === selected}
            onPress={() => toggle(name)}
            style={[styles.row, name === selected && styles.selected]}
            {...testID(`${testIDKey}_${ids.pie_chart_label_btn}_${index}`)}
          >
            <Box style={[styles.dot, { backgroundColor: colors[color] }]} />
            <Text
              variant="text12"
              color="primaryText"
              flex={1}
              {...testID(`${testIDKey}_${ids.pie_chart_label}_${index}`)}
            >
              {name}
            </Text>
            <Text
              variant="text12SB"
              color="primaryText"
              {...testID(`${testIDKey}_${ids.pie_chart_label_value}_${index}`)}
            >
              {percentage ? `${percentage}%` : HYPHEN_PLACEHOLDER}
            </Text>
          </TouchableOpacity>
        ))}
      </Box>
      <Donut
        width={SIZE}
        height={SIZE}
        innerRadius="55%"
        outerRadius="100%"
        padAngle={0.02}
        testIDKey={`${testIDKey}_${ids.pie_chart_wrapper}`}
        data={slices.map(({ name, percentage, color }) => ({
          key: name,
          value: percentage,
          svg: {
            fill: colors[color],
            opacity: selected && name !== selected ? 0.2 : 1,
            // The same handler as on the rows keeps list and donut in step.
            onPress: () => toggle(name),
          },
        }))}
      />
    </Box>
  );
  // Without a title the chart comes without padding, so the surrounding card has to provide it.
  if (!title) return chart;
  return (
    <>
      <SectionHeader text={title} noIcon />
      <Box padding="spacing16">{chart}</Box>
    </>
  );
}

/**
 * `selected` changes just the background. The padding and rounding are on every row, so
 * highlighting one doesn't move the list.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing8,
    padding: spacing.spacing6,
    borderRadius: spacing.spacing6,
  },
  selected: { backgroundColor: colors.expectedRiskBg },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
