import { TouchableOpacity, View, type ViewProps } from 'react-native';

/** A card that is pressed as a whole; without `onPress` only what it holds can be. */
export const PressableCard = ({ onPress, ...props }: ViewProps & { onPress?: () => void }) =>
  onPress ? (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} {...props} />
  ) : (
    <View {...props} />
  );
