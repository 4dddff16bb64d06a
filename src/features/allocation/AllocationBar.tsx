/*
 * Draws one labelled line with a horizontal bar beneath it. The text and the length are separate
 * inputs, so the caller formats the value and must keep it in step with the percentage. The
 * percentage runs from 0 to 100 and is divided for the bar: 45 becomes a progress of 0.45.
 */
import { StyleSheet } from 'react-native';
import { FilledBar } from '#/components/charts/FilledBar';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';

interface AllocationBarProps {
  name: string;
  /** The text at the right. */
  value: string;
  /** The length of the bar. */
  percentage: number;
  /**
   * A finished colour value, not the name of a theme colour.
   */
  color: string;
  nameKey?: string;
  valueBoxKey?: string;
  valueKey: string;
}

/** A name, its share, and a bar whose length shows the share. */
export const AllocationBar = ({
  name,
  value,
  percentage,
  color,
  nameKey,
  valueBoxKey,
  valueKey,
}: AllocationBarProps) => (
  <Box>
    <Box style={styles.line}>
      <Text variant="text12" color="darkGrayText" style={styles.name} {...testID(nameKey)}>
        {name}
      </Text>
      <Box {...testID(valueBoxKey)}>
        <Text variant="text12SB" color="primaryText" {...testID(valueKey)}>
          {value}
        </Text>
      </Box>
    </Box>
    <FilledBar
      progress={percentage / 100}
      height={scale(10)}
      radius={scale(4)}
      color={color}
      unfilledColor={colors.lightTertiaryPrimary}
    />
  </Box>
);

/**
 * The name takes up the free width, which pushes the value to the right edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginBottom: scale(6) },
  name: { flex: 1 },
});
