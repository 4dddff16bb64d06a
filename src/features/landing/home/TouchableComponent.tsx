import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

interface TouchableComponentProps extends TouchableOpacityProps {
  onPress: () => void;
  children: ReactNode;
}

/** A picture on the Discover tab that reacts to a tap as a whole. */
export const TouchableComponent = (props: TouchableComponentProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.5} {...props} />
);
