import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export const RightArrow = ({ color = '#fff', style }: { color?: string; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Path
        d="M9.62 3.95L13.67 8L9.62 12.05M2.33 8H13.55"
        fill="none"
        stroke={color}
        strokeWidth={1.5}
        strokeMiterlimit={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  </View>
);
