import { ActivityIndicator } from 'react-native';
import { colors } from './theme/colors';

interface AnimationProps {
  name: string;
  size: number;
  autoPlay?: boolean;
  loop?: boolean;
}

export const Animation = ({ size }: AnimationProps) => (
  <ActivityIndicator color={colors.primaryColor} style={{ width: size, height: size }} />
);
