/*
 * Draws proportions as coloured segments side by side and leaves the arithmetic to flexbox: values
 * of 1 and 3 take a quarter and three quarters of the width.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface StackedBarProps {
  /**
   * A negative value or NaN counts as 0 and takes no width.
   */
  segments: { key: string; value: number; color: string }[];
  height?: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A bar of the full width, divided in proportion to the values. */
export const StackedBar = ({ segments, height = 10, radius, style }: StackedBarProps) => (
  <View style={[styles.bar, { height, borderRadius: radius ?? height / 2 }, style]}>
    {segments.map(({ key, value, color }) => (
      <View key={key} style={{ flexGrow: Math.max(0, value) || 0, backgroundColor: color }} />
    ))}
  </View>
);

const styles = StyleSheet.create({ bar: { flexDirection: 'row', overflow: 'hidden' } });
