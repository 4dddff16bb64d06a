import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { nearestPoint } from '../notices/tooltipBox';

interface HighlightYChartDetectorProps extends BoxProps {
  containerWidth: number;
  onPositionChange: (index: number) => void;
  /** The space between the sides and the chart's outermost points. */
  offset?: number;
  /** How many points the chart has. */
  size?: number;
}

/** Reports which point of a chart the finger is on. */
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
    if (size >= 1) onPositionChange(nearestPoint(nativeEvent.locationX, { containerWidth, offset, size }));
  };
  return (
    <Box
      {...box}
      // In a browser, selecting text with the mouse would end the touch.
      style={[styles.area, style]}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      // Lets the page take over the touch to scroll.
      onResponderTerminationRequest={() => true}
      onResponderGrant={report}
      onResponderMove={report}
    >
      {/* The children ignore touches, so that positions are relative to the area's own edge. */}
      <View pointerEvents="none">{children}</View>
    </Box>
  );
}

const styles = StyleSheet.create({ area: { userSelect: 'none' } as ViewStyle });
