import { View, type ViewProps } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';

export interface SafeAreaViewProps extends ViewProps {
  /** All by default. */
  edges?: Edge[];
}

/**
 * Keeps clear of notches and of the phone's own buttons. On Android, the library's own view gets its padding only after
 * the first frame. Each page would jump as it opens.
 */
export function SafeAreaView({
  edges = ['top', 'bottom', 'left', 'right'],
  style,
  ...props
}: SafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  const inset = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);
  return (
    <View
      // Creates a stacking context. Otherwise a `zIndex` inside would raise a button above the rest of the screen.
      collapsable={false}
      {...props}
      style={[
        style,
        {
          paddingTop: inset('top'),
          paddingBottom: inset('bottom'),
          paddingLeft: inset('left'),
          paddingRight: inset('right'),
        },
      ]}
    />
  );
}
