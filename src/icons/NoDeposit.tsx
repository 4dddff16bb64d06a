import { Platform } from 'react-native';
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/** An open, empty safe with an alert. Drawn smaller on every system but iOS, whose pages leave it more room. */
export function NoDeposit(props: SvgProps) {
  const size = Platform.OS === 'ios' ? 300 : 175;
  return (
    <Svg width={size} height={size} viewBox="0 0 300 300" fill="none" {...props}>
      <Rect width={297} height={0.9} y={257.6} rx={0.45} fill="#233862" />
      <G stroke="#212552" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
        <Path d="m90 250 2 7h17l2-7m73 0 2 7h17l2-7" />
        <Rect width={154} height={152} x={70} y={98} rx={14} />
        <Rect width={126} height={124} x={84} y={112} rx={7} />
        <Rect width={114} height={112} x={90} y={118} rx={3} />
        <Path d="M140 132h48v84h-48m48-84 15-13m-15 97 15 13" />
        <Path fill="#b3cef6" d="m141 107 10.5 3.5c1 .4 1.5 1 1.5 2v123c0 1-.5 1.7-1.5 2L141 243z" />
        <Path
          fill="#fff"
          d="m86.5 117.5 52-11.5c2.2-.5 3.5.6 3.5 2.7v132.6c0 2.1-1.3 3.2-3.5 2.7l-52-11.5c-1.6-.4-2.5-1.4-2.5-3v-109c0-1.6.9-2.6 2.5-3z"
        />
        <Circle cx={147.5} cy={139} r={3.6} fill="#fff" />
        <Circle cx={147.5} cy={209} r={3.6} fill="#fff" />
        <Rect width={8} height={17} x={80} y={133} rx={2.5} fill="#b3cef6" />
        <Rect width={8} height={17} x={80} y={200} rx={2.5} fill="#b3cef6" />
        <Ellipse cx={115} cy={157} rx={14} ry={18} fill="#fff" />
        <Circle cx={115} cy={157} r={8} fill="#ffe7a3" />
        <Path d="m115 157 3.5-4.5" />
        <Rect width={8} height={28} x={111} y={188} rx={4} fill="#b3cef6" />
      </G>
      <Circle cx={222} cy={106} r={20} fill="#f06338" />
      <Circle cx={222} cy={106} r={16.5} stroke="#fff" />
      <Path stroke="#fff" strokeWidth={3} strokeLinecap="round" d="M222 97v11m0 6.5v.01" />
      <Path
        stroke="#212552"
        strokeWidth={1.5}
        strokeLinecap="round"
        d="m228.6 81.4 1.8-6.8M240 88l5-5m1.6 16.4 6.8-1.8"
      />
    </Svg>
  );
}
