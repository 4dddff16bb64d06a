import { TouchableOpacity, View, type ViewProps } from 'react-native';

interface PressableCardProps extends ViewProps {
  onPress?: () => void;
  /**
   * There are buttons in it, which a screen reader finds only when the card isn't one itself: something in it must do
   * the same as the card.
   */
  holdsButtons?: boolean;
}

/** A card that is pressed as a whole; without `onPress` only what it holds can be. */
export const PressableCard = ({ onPress, holdsButtons = false, ...props }: PressableCardProps) =>
  onPress ? (
    <TouchableOpacity
      {...(holdsButtons ? { accessible: false, focusable: false } : { accessibilityRole: 'button' })}
      onPress={onPress}
      {...props}
    />
  ) : (
    <View {...props} />
  );
