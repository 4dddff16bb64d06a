import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { colors } from '#/components/global/theme/colors';

interface TouchableComponentProps extends TouchableOpacityProps {
  /** What the last tap has started is still running. */
  isLoading?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A picture on the Discover tab that reacts to a tap as a whole. */
export const TouchableComponent = ({ isLoading, children, ...props }: TouchableComponentProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.5}
    aria-busy={isLoading}
    disabled={isLoading}
    {...props}
  >
    {children}
    {isLoading && (
      <ActivityIndicator
        aria-hidden
        size="large"
        color={colors.primaryColor}
        style={[StyleSheet.absoluteFill, styles.overPicture]}
      />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({ overPicture: { backgroundColor: 'rgba(255, 255, 255, 0.6)' } });
