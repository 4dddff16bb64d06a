import Svg, { Path, type SvgProps } from 'react-native-svg';
import { scale } from '../theme/scale';

/** A circled "i". */
export const InfoIcon = ({
  color = '#F3F7FF',
  width = scale(24),
  height = scale(24),
  ...props
}: SvgProps) => (
  <Svg
    width={width}
    height={height}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Path strokeWidth={1.5} d="M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zm0 13.8v-5" />
    <Path strokeWidth={2} d="M12 7.8h.01" />
  </Svg>
);
