import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import { scale, scaleByWidth } from '../theme/scale';

/** The accessibility label of a button with a count on its icon. Screen readers read nothing else of the button. */
export const labelWithCount = (label: string, count?: number | string) =>
  Number(count) > 0 ? `${label}, ${count}` : label;

interface IconCountIndicatorProps {
  count?: number | string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The red badge with a count on an icon. Nothing shows for zero. */
export function IconCountIndicator({ count, containerStyle }: IconCountIndicatorProps) {
  if (!(Number(count) > 0)) return null;
  return (
    <Box
      backgroundColor="notification_red"
      alignItems="center"
      justifyContent="center"
      style={[styles.circle, containerStyle]}
    >
      <Text variant="text8SB" color="whiteText">
        {count}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    top: -scale(4),
    width: scaleByWidth(13),
    height: scaleByWidth(13),
    borderRadius: scaleByWidth(13),
  },
});
