import Svg, { Circle, Path } from 'react-native-svg';
import type { IconProps } from '../icons';

export const CloseIcon = ({ color = '#000', width = 20, height = 20 }: IconProps) => (
  <Svg
    width={width}
    height={height}
    viewBox="0 0 20 20"
    fill="none"
    stroke={color}
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Circle cx={10} cy={10} r={8.333} />
    <Path d="M7.64 7.64l4.72 4.72M7.64 12.36l4.72-4.72" />
  </Svg>
);
