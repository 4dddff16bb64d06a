import { Pressable, type StyleProp, Text, type ViewStyle } from 'react-native';
import { commonStyles } from './commonStyles';

interface WideButtonProps {
  title: string;
  /** For screen readers, where the title doesn't say enough. */
  label?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const WideButton = ({ title, label, onPress, style }: WideButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    style={[commonStyles.bar, style]}
    onPress={onPress}
  >
    <Text style={commonStyles.barText}>{title}</Text>
  </Pressable>
);
