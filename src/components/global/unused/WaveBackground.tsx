import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { getScreenWidth } from '../theme/scale';

const SLOPE = 14.35;
const DEPTH = 9.2;

/** Nine zig-zag lines across the width. */
const LINES = Array.from({ length: 9 }, (_, line) => {
  const teeth = `l${SLOPE} ${DEPTH} ${SLOPE} ${-DEPTH}`.repeat(Math.ceil(414 / (2 * SLOPE)));
  return `M0 ${4 + line * DEPTH}${teeth}`;
}).join('');

export const WaveBackground = (props: SvgProps) => (
  <Svg
    width={getScreenWidth(100)}
    height={80}
    viewBox="0 0 414 80"
    fill="none"
    {...props}
    preserveAspectRatio="none"
  >
    <Rect width={414} height={80} fill="#fff" />
    <Path d={LINES} stroke="#D2D5D8" strokeLinecap="round" strokeMiterlimit={10} />
  </Svg>
);
