import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

/** The dark blue background of the MPIN page, with a wave across its lower part. */
export function WealthMPinBg(props: SvgProps) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 414 896" preserveAspectRatio="none" {...props}>
      <Defs>
        <LinearGradient id={`${id}ground`} x1="0" y1="1" x2="1" y2="0">
          <Stop offset="0" stopColor="#1C3FCA" />
          <Stop offset="1" stopColor="#051060" />
        </LinearGradient>
        <LinearGradient id={`${id}wave`} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#051060" />
          <Stop offset="1" stopColor="#7454F2" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path fill={`url(#${id}ground)`} d="M0 0h414v896H0z" />
      <Path
        fill={`url(#${id}wave)`}
        d="M0 706c52 18 98 14 138-14 46-32 66-88 122-104 58-16 96 24 154-34v342H0z"
        opacity={0.7}
      />
    </Svg>
  );
}
