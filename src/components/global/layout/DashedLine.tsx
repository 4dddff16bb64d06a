import Svg, { Rect } from 'react-native-svg';
import { colors } from '../theme/colors';
import { deviceWidth } from '../theme/scale';

const DASHES = Array.from({ length: Math.floor(deviceWidth / 16) }, (_, index) => 11 + 16 * index);

/** A light dashed rule across the screen. */
export default function DashedLine() {
  return (
    <Svg width="100%" height={11}>
      {DASHES.map(x => (
        <Rect key={x} x={x} y={10} width={4} height={1} fill={colors.lightGrayText} />
      ))}
    </Svg>
  );
}
