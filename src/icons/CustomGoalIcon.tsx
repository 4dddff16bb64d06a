import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

interface CustomGoalIconProps extends SvgProps {
  /** "light" is a light drawing for a dark background. */
  type?: 'regular' | 'light';
}

/** A target hit by an arrow: any goal that has no picture of its own. */
export function CustomGoalIcon({ type, ...props }: CustomGoalIconProps) {
  const [line, ground] = type === 'light' ? ['#fff', '#1531A9'] : ['#222', '#F3F6FD'];
  return (
    <Svg width={30} height={30} viewBox="0 0 30 30" fill="none" {...props}>
      <G stroke={line} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
        <Circle cx={13} cy={15} r={11} />
        <Circle cx={13} cy={15} r={5} fill="#7391EF" stroke="#7391EF" />
        <Path d="M21 17h7" stroke={ground} strokeWidth={5} strokeLinecap="butt" />
        <Path d="M13 15h14m2-2-2 2 2 2" />
      </G>
    </Svg>
  );
}
