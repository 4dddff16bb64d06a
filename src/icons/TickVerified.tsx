import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

interface TickVerifiedProps extends SvgProps {
  tickBgColor?: string | null;
}

/** A white tick on a disc. */
export function TickVerified({ tickBgColor, ...props }: TickVerifiedProps) {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" {...props}>
      <Circle cx={8} cy={8} r={8} fill={tickBgColor || '#319F30'} />
      <Path
        stroke="#fff"
        strokeWidth={0.7}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="m4.25 8.6 2.3 2.15 5.1-5.3"
      />
    </Svg>
  );
}
