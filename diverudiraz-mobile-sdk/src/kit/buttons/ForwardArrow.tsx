import Svg, { Path } from 'react-native-svg';

interface ForwardArrowProps {
  color?: string;
  width?: number;
  height?: number;
}

export const ForwardArrow = ({ color = '#FFF', width = 24, height = 24 }: ForwardArrowProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path
      d="M8.91 19.92L15.43 13.40C16.20 12.63 16.20 11.37 15.43 10.60L8.91 4.08"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeMiterlimit={10}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
