import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

interface TouchableComponentProps extends TouchableOpacityProps {
  onPress: () => void;
  children: ReactNode;
}

/** Makes a picture of the Discover tab react to a tap, as a whole. */
export const TouchableComponent = (props: TouchableComponentProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.5} {...props} />
);
