import { View } from 'react-native';
import type { AdjustableAreaProps } from './AdjustableArea';

/** Replaces a slider for VoiceOver, which can't move the slider itself. */
export const AdjustableArea = ({ valueText, onAdjust, children, ...area }: AdjustableAreaProps) => (
  <View
    {...area}
    accessible
    accessibilityRole="adjustable"
    aria-valuetext={valueText}
    onAccessibilityAction={({ nativeEvent }) => onAdjust(nativeEvent.actionName === 'increment' ? 1 : -1)}
  >
    {children}
  </View>
);
