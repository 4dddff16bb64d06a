import { useId } from 'react';
import Svg, {
  Circle,
  Defs,
  G,
  LinearGradient,
  Path,
  Pattern,
  Rect,
  Stop,
  type SvgProps,
} from 'react-native-svg';
import { useWindowSize } from '#/platform/window';

/** The drawing is stretched to the size of its section. */
type BackdropProps = SvgProps & { height: number };

/** Night blue, with a ring of light in one corner and a shadow in the other. */
export function BlueBackground(props: BackdropProps) {
  const { width } = useWindowSize();
  const gradient = useId();
  return (
    <Svg width={width * 1.6} viewBox="0 0 570 310" preserveAspectRatio="none" fill="none" {...props}>
      <Defs>
        <LinearGradient id={gradient} x1={0} y1={0} x2={360} y2={310} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#0E346B" />
          <Stop offset={1} stopColor="#080326" />
        </LinearGradient>
      </Defs>
      <Path fill={`url(#${gradient})`} d="M0 0h360v310H0z" />
      <Circle cx={338} cy={18} r={56} stroke="#FFF" strokeWidth={26} opacity={0.08} />
      <Path fill="#030418" opacity={0.5} d="M360 206v104H232c0-66 58-118 128-104z" />
    </Svg>
  );
}

const DIAMONDS = [0, 1, 2, 3].flatMap(row => [0, 1, 2, 3].map(column => ({ row, column })));

/** Pale blue, with a lattice of diamonds in the upper right corner. */
export function LightBlueBG(props: BackdropProps) {
  const { width } = useWindowSize();
  const gradient = useId();
  return (
    <Svg width={width} viewBox="0 0 414 332" preserveAspectRatio="none" fill="none" {...props}>
      <Defs>
        <LinearGradient id={gradient} x1={0} y1={0} x2={414} y2={332} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#F3F6FD" />
          <Stop offset={1} stopColor="#DDE7FD" />
        </LinearGradient>
      </Defs>
      <Path fill={`url(#${gradient})`} d="M0 0h414v332H0z" />
      <G stroke="#A3BAF9" strokeWidth={0.7} opacity={0.6}>
        {DIAMONDS.filter(({ row, column }) => column >= row).map(({ row, column }) => (
          <Path key={`${row}${column}`} d={`M${314 + 28 * column} ${28 * row - 14}l14 14-14 14-14-14z`} />
        ))}
      </G>
    </Svg>
  );
}

/** Pale pink with dots, and a square in the lower right corner. */
export function RedBg(props: BackdropProps) {
  const { width } = useWindowSize();
  const dots = useId();
  return (
    <Svg width={width} viewBox="0 0 414 340" preserveAspectRatio="none" fill="none" {...props}>
      <Defs>
        <Pattern id={dots} width={18} height={18} patternUnits="userSpaceOnUse">
          <Circle cx={9} cy={9} r={1} fill="#FCADA9" />
        </Pattern>
      </Defs>
      <Path fill="#FDEFED" d="M0 0h414v340H0z" />
      <Rect width={414} height={340} fill={`url(#${dots})`} opacity={0.7} />
      <Path fill="#FDDAD3" d="M294 220h120v120H294z" />
    </Svg>
  );
}
