import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import FontIcon from '../pictures/FontIcon';
import { type ColorName, colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { spacing } from '../theme/spacing';

interface CollapsibleArrowProps {
  isOpen: boolean;
  color?: ColorName;
}

export const CollapsibleArrow = ({ isOpen, color = 'primaryColor' }: CollapsibleArrowProps) => (
  <FontIcon name={isOpen ? 'angle-up' : 'angle-down'} type="light" size={scale(18)} color={colors[color]} />
);

/**
 * An accordion's heading: collapses and expands what is below it. Without children it is just the arrow, and needs an
 * `accessibilityLabel`.
 */
export const CollapsibleHeading = ({
  isOpen,
  color,
  style,
  children,
  ...touch
}: CollapsibleArrowProps & TouchableOpacityProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-expanded={isOpen}
    hitSlop={12}
    {...touch}
    style={[styles.heading, style]}
  >
    {children}
    <CollapsibleArrow isOpen={isOpen} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing8 },
});
