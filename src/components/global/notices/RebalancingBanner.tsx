import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Rect, Stop, type SvgProps } from 'react-native-svg';
import { getScreenWidth, scale } from '../theme/scale';

/** Six rows of six diamonds in the upper right corner, corner to corner. */
const HALF = 11.16;
const DIAMONDS = Array.from({ length: 36 }, (_, index) => {
  const left = 278 + (index % 6) * 2 * HALF;
  const middle = 1 + HALF + Math.floor(index / 6) * 2 * HALF;
  return `M${left} ${middle}l${HALF} ${-HALF} ${HALF} ${HALF} ${-HALF} ${HALF}z`;
}).join('');

/** The background of the rebalancing screens' header. */
export function RebalancingBanner(props: SvgProps) {
  const id = useId();
  return (
    <Svg
      width={getScreenWidth(100)}
      height={scale(335)}
      viewBox="0 0 414 335"
      preserveAspectRatio="none"
      {...props}
    >
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={402.5} y1={335} x2={-52.0358} y2={102.909}>
          <Stop stopColor="#CCF4FF" />
          <Stop offset={0.730933} stopColor="#F9FEFF" />
        </LinearGradient>
      </Defs>
      <Rect y={1} width={414} height={334} fill={`url(#${id})`} />
      <Path d={DIAMONDS} fill="none" stroke="#4BB3F6" />
    </Svg>
  );
}
