import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { pointAt } from '../notices/tooltipBox';

interface HighlightYChartDetectorProps extends BoxProps {
  containerWidth: number;
  onPositionChange: (index: number) => void;
  /** The room between the sides and the chart's outermost points. */
  offset?: number;
  /** How many points the chart has. */
  size?: number;
}

/** Tells which point of a chart the finger is on. */
export function HighlightYChartDetector({
  children,
  containerWidth,
  onPositionChange,
  offset = 0,
  size = 0,
  style,
  ...box
}: HighlightYChartDetectorProps) {
  const report = ({ nativeEvent }: GestureResponderEvent) => {
    if (size >= 1) onPositionChange(pointAt(nativeEvent.locationX, { containerWidth, offset, size }));
  };
  return (
    <Box
      {...box}
      // A mouse that selects text ends the touch.
      style={[styles.area, style]}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      // The page may take over to scroll.
      onResponderTerminationRequest={() => true}
      onResponderGrant={report}
      onResponderMove={report}
    >
      {/* Touches land on the area itself, so that their place counts from its edge. */}
      <View pointerEvents="none">{children}</View>
    </Box>
  );
}

const styles = StyleSheet.create({ area: { userSelect: 'none' } as ViewStyle });
